import { t } from '@/core/texts/translations';
import { type PublicationType, publicationTypes } from '@/core/vocabulary/enums';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';

interface PublicationTypeFieldProps {
  readonly value?: PublicationType;
  readonly onChange?: (type: PublicationType) => void;
}

/** Asks what becomes of the work. Without a value, the form around it keeps the answer. */
export function PublicationTypeField(props: PublicationTypeFieldProps) {
  const options = publicationTypes.map((type) => ({ value: type, label: t(type) }));
  return (
    <Field label={t('issueType')}>
      <RadioSelect {...props} name="publicationType" options={options} />
    </Field>
  );
}
