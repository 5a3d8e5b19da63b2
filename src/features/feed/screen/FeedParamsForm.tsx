import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFeatureFlag } from '@/core/settings/featureFlags';
import type { WorkFeedParams } from '@/features/photos/workFeedParams';
import { DateSelect } from '@/ui/controls/DateSelect';
import { Field } from '@/ui/controls/Field';
import { CustomInput } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { SwitchInput } from '@/ui/controls/SwitchInput';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { useTheme } from '@/ui/theme/themes';

import { IntervalInput } from './IntervalInput';

interface ParamFieldProps {
  readonly label: string;
  readonly name: keyof WorkFeedParams;
}

/** The fields that tune the feed's ranking. */
export function FeedParamsForm() {
  const showsAll = useFeatureFlag('experimentalFeeds');
  return (
    <>
      <Field label="Time Travel">
        <DateSelect endYear="0" name="originDate" startYear={2013} />
      </Field>
      <EvenlySplitRow>
        <NumberField label="Decay days" name="decayDays" />
        <NumberField label="Decay value" name="decay" />
      </EvenlySplitRow>
      {showsAll ? <ExperimentalFields /> : null}
    </>
  );
}

function ExperimentalFields() {
  return (
    <>
      <EvenlySplitRow>
        <NumberField label="Cutoff days" name="cutoffDays" />
        <NumberField label="Future cutoff days" name="futureCutoffDays" />
      </EvenlySplitRow>
      <View style={styles.row}>
        <View style={styles.wide}>
          <IntervalField label="Post batch interval" name="postBatchSeconds" />
        </View>
        <NumberField label="Post batch limit" name="postBatchLimit" />
      </View>
      <StackingPair>
        <IntervalField label="Fresh grace period" name="freshGracePeriodSeconds" />
        <IntervalField label="Fresh cutoff" name="freshCutoffPeriodSeconds" />
      </StackingPair>
      <StackingPair>
        <NumberField label="Multi-credit boost" name="multiCreditBoost" />
        <NumberField label="Multi-credit limit multiplier" name="multiCreditPostBatchLimitMultiplier" />
      </StackingPair>
      <EvenlySplitRow>
        <NumberField label="Min cat weight" name="minContentCategoryWeight" />
        <NumberField label="Primary cat boost" name="primaryContentCategoryBoost" />
      </EvenlySplitRow>
      <StackingPair>
        <IntervalField label="Spread interval" name="spreadIntervalSeconds" />
        <View />
      </StackingPair>
      <SwitchField label="Allow caching" name="allowCached" />
      <SwitchField label="Include globally muted" name="includeGloballyMuted" />
      <SwitchField label="Include category muted" name="includeContentCategoryMuted" />
    </>
  );
}

/** Two fields side by side, or below each other where there is no room. */
function StackingPair({ children }: { readonly children: ReactNode }) {
  const { isMobile } = useTheme();
  return isMobile ? children : <EvenlySplitRow>{children}</EvenlySplitRow>;
}

function NumberField({ label, name }: ParamFieldProps) {
  return (
    <Field label={label}>
      <Input name={name} type="number" />
    </Field>
  );
}

function IntervalField({ label, name }: ParamFieldProps) {
  return (
    <Field label={label}>
      <CustomInput name={name}>
        {({ defaultValue, onChange }) => (
          <IntervalInput defaultValue={defaultValue} name={name} onChange={onChange} />
        )}
      </CustomInput>
    </Field>
  );
}

function SwitchField({ label, name }: ParamFieldProps) {
  return (
    <Field label={label}>
      <CustomInput name={name}>
        {({ defaultValue, onChange }) => <SwitchInput defaultValue={defaultValue} onChange={onChange} />}
      </CustomInput>
    </Field>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  wide: { flexGrow: 1, minWidth: 100 },
});
