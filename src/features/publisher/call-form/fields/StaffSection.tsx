import { t } from '@/core/texts/translations';
import { CustomInputWithErrorTip } from '@/features/publisher/options/form/CustomInputWithErrorTip';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';

import { CallFormSection } from '../CallFormSection';
import type { CallSectionProps } from './callSectionProps';

const LISTING_CHOICES = [
  { value: false, label: t('yes') },
  { value: true, label: t('noListingOnly') },
];

/** What only staff changes. */
export const StaffSection = ({ held, hold }: CallSectionProps) => (
  <CallFormSection title={t('admin')}>
    <Field label={t('boost')}>
      <Input name="boost" placeholder={t('boost')} />
    </Field>
    <Field label={t('adminTags')}>
      <Input autoCapitalize="none" name="adminTags" placeholder={t('commaSeparatedTags')} />
    </Field>
    <Field label={t('adminCaption')}>
      <Input name="adminCaption" placeholder={t('adminCaptionPlaceholder')} />
    </Field>
    <Field label={t('acceptSubmissionsThroughPelgra')}>
      <CustomInputWithErrorTip name="listingOnly" onChange={(listingOnly: boolean) => hold({ listingOnly })}>
        {(field) => <SegmentedSelect {...field} defaultValue={held.listingOnly} options={LISTING_CHOICES} />}
      </CustomInputWithErrorTip>
    </Field>
  </CallFormSection>
);
