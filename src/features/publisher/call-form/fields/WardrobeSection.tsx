import { toTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';

import { CallFormSection } from '../CallFormSection';

const OPTIONS = [
  { value: true, label: t('required') },
  { value: false, label: toTitleCase(t('optional')) },
];

export const WardrobeSection = () => (
  <CallFormSection title={t('wardrobeCredits')}>
    <Field>
      <RadioSelect inline name="wardrobeCreditsRequired" options={OPTIONS} />
    </Field>
  </CallFormSection>
);
