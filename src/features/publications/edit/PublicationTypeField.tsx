import { t } from '@/core/texts/translations';
import { publicationTypes } from '@/core/vocabulary/enums';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';

/** Asks what becomes of the work. */
export function PublicationTypeField() {
  const options = publicationTypes.map((type) => ({ value: type, label: t(type) }));
  return (
    <Field label={t('issueType')}>
      <RadioSelect name="publicationType" options={options} />
    </Field>
  );
}
