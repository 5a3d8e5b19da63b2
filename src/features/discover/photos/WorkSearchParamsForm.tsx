import { StyleSheet, View } from 'react-native';

import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { WorkSearchParams } from '@/features/photos/workSearchParams';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { Field } from '@/ui/controls/Field';
import { CustomInput } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { SwitchInput } from '@/ui/controls/SwitchInput';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getAIContentOptions, getSensitiveContentOptions, getSortOptions } from './workSearchOptions';

const QUALITY_BOOSTS = [
  { value: 'outstandingPicture', label: '"Outstanding picture, of #term1 #term2"' },
  { value: 'none', label: 'None' },
];

/** How a photo search goes; staff may tune it further. */
export function WorkSearchParamsForm() {
  const [isAdminMode] = useAdminModeToggle();
  return (
    <>
      <Field label={t('sortPhotos')}>
        <RadioSelect name="sort" options={getSortOptions()} />
      </Field>
      {isSensitiveContentProhibitedPlatform() ? null : (
        <Field label={t('photoSensitiveContent')}>
          <RadioSelect name="excludeSensitiveContent" options={getSensitiveContentOptions()} />
        </Field>
      )}
      <Field label={t('aiContent')}>
        <RadioSelect name="excludeAI" options={getAIContentOptions()} />
      </Field>
      {isAdminMode ? <AdminFields /> : null}
    </>
  );
}

function AdminFields() {
  const { colors } = useTheme();
  return (
    <>
      <View style={[styles.divider, { backgroundColor: colors.divider }]} />
      <Text accessibilityRole="header" size={18} style={styles.title} weight={600}>
        Admin only
      </Text>
      <Field label="Image URL">
        <Input name="imageUrl" placeholder="Enter URL" type="url" />
      </Field>
      <Field label="Quality booster">
        <RadioSelect name="qualityBoost" options={QUALITY_BOOSTS} wrapOption />
      </Field>
      <EvenlySplitRow spacer={10}>
        <TuningField label="Text weight" name="textEmbeddingWeight" />
        <TuningField label="Image weight" name="workEmbeddingWeight" />
      </EvenlySplitRow>
      <TuningField label="Similarity probes" name="similarityProbes" />
      <TuningField label="Similarity subselect limit" name="similaritySubselectLimit" />
      <Field label="Include globally muted">
        <CustomInput name="includeGloballyMuted">
          {({ defaultValue, onChange }) => <SwitchInput defaultValue={defaultValue} onChange={onChange} />}
        </CustomInput>
      </Field>
    </>
  );
}

function TuningField({ label, name }: { readonly label: string; readonly name: keyof WorkSearchParams }) {
  return (
    <Field label={label}>
      <Input name={name} type="number" />
    </Field>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: 20 },
  title: { marginBottom: 20 },
});
