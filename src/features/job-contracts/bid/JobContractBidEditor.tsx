import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { JobPaymentInfo } from '@/domain/jobs/jobPost';
import { BasicChoiceRadioButton } from '@/features/jobs/inputs/BasicChoiceRadioButton';
import { SlideIn } from '@/ui/theme/SlideIn';
import { LightTheme } from '@/ui/theme/themes';

import { createCustomBid, type CustomBid, readCustomBid } from './customBid';
import { CustomBidFields } from './CustomBidFields';
import {
  findBidOption,
  type JobContractBidOption,
  type JobContractBidType,
} from './getJobContractBidOptions';
import { JobContractBidOptionLabel } from './JobContractBidOptionLabel';

export interface JobContractBidEditorProps {
  readonly defaultBidType: JobContractBidType;
  readonly bidOpts: readonly JobContractBidOption[];
  /** What the member typed earlier, in place of the default. */
  readonly typedBid?: JobPaymentInfo | null;
  readonly isClient: boolean;
  readonly onChange: (bid: JobContractBidOption) => void;
  readonly onSubmitEditing?: () => void;
}

/** Chooses a bid, or takes one of the member's own. */
export function JobContractBidEditor(props: JobContractBidEditorProps) {
  const { defaultBidType, bidOpts, typedBid = null, isClient, onChange, onSubmitEditing } = props;
  const [chosenType, setChosenType] = useState(typedBid ? 'custom' : defaultBidType);
  const [customBid, setCustomBid] = useState(() =>
    createCustomBid(typedBid ?? findBidOption(bidOpts, defaultBidType).paymentInfo),
  );
  const [hasTyped, setHasTyped] = useState(typedBid !== null);
  const [hasChosen, setHasChosen] = useState(false);
  const isOffered = bidOpts.some(({ type }) => type === chosenType);
  const selectedType = isOffered ? chosenType : defaultBidType;

  const choose = (option: JobContractBidOption) => {
    setChosenType(option.type);
    setHasChosen(true);
    const isOwn = option.type === 'custom' && hasTyped;
    if (option.type === 'custom' && !isOwn) setCustomBid(createCustomBid(option.paymentInfo));
    onChange(isOwn ? { type: 'custom', paymentInfo: readCustomBid(customBid) } : option);
  };
  const changeCustomBid = (changes: Partial<CustomBid>) => {
    const next = { ...customBid, ...changes };
    setCustomBid(next);
    setHasTyped(true);
    onChange({ type: 'custom', paymentInfo: readCustomBid(next) });
  };

  const fields = (
    <CustomBidFields
      autoFocus={hasChosen}
      bid={customBid}
      onChange={changeCustomBid}
      onSubmitEditing={onSubmitEditing}
    />
  );
  if (bidOpts.length === 1) return <LightTheme>{fields}</LightTheme>;

  return (
    <View accessibilityRole="radiogroup" style={styles.options}>
      {bidOpts.map((option) => {
        const { type, paymentInfo } = option;
        const selected = type === selectedType;
        return (
          <View key={type}>
            <Pressable accessibilityRole="radio" aria-checked={selected} onPress={() => choose(option)}>
              <BasicChoiceRadioButton
                label={
                  <JobContractBidOptionLabel
                    bidType={type}
                    isClient={isClient}
                    paymentInfo={type === 'custom' ? null : paymentInfo}
                  />
                }
                selected={selected}
              />
            </Pressable>
            {selected && type === 'custom' ? (
              <SlideIn active={hasChosen} style={styles.fields}>
                {fields}
              </SlideIn>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ options: { gap: 10 }, fields: { marginTop: 10 } });
