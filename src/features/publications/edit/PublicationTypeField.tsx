import { t } from '@/core/texts/translations';
import { type PublicationType, publicationTypes } from '@/core/vocabulary/enums';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';

interface PublicationTypeFieldProps {
  readonly value: PublicationType;
  readonly onChange: (type: PublicationType) => void;
}

export function PublicationTypeField({ value, onChange }: PublicationTypeFieldProps) {
  const options = publicationTypes.map((type) => ({ value: type, label: t(type) }));
  return (
    <Field label={t('issueType')}>
      <RadioSelect name="publicationType" onChange={onChange} options={options} value={value} />
    </Field>
  );
}
