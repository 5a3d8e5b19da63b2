import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import {
  getActiveAndRetiredPricingOptions,
  getAdvertisingOptions,
  getContributionOptions,
} from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { AdvertiseSection } from '@/features/publisher/options/AdvertiseSection';
import { ContributeSection } from '@/features/publisher/options/ContributeSection';
import { PricingOptionFormModal } from '@/features/publisher/options/form/PricingOptionFormModal';
import { useOptionRemoval } from '@/features/publisher/options/useOptionRemoval';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AddPricingOptionButton } from './AddPricingOptionButton';
import {
  prepareNewPricingOption,
  STARTING_POINTS,
  updateNonCustomFieldsFromCategory,
} from './newPricingOption';
import { PricingOptionsScroller } from './PricingOptionsScroller';

interface CallForWorkPricingOptionsAdminProps {
  /** With the image counts and the review time that the form holds by now. */
  readonly category: SubmissionCategory;
  readonly pricingOptions: readonly PricingOption[];
  /** The id is the one that the option was opened with: 0 for a new one. */
  readonly onSavePricingOption: (saved: PricingOption, id: number) => void;
  readonly onDeletePricingOption: (id: number) => void;
  /** Told of all that are stored when somebody else has changed them. */
  readonly onReadPricingOptions: (options: readonly PricingOption[]) => void;
  readonly innerRef?: Ref<View>;
}

/** The ways to submit to a call. Each is stored by itself, at once. */
export function CallForWorkPricingOptionsAdmin(props: CallForWorkPricingOptionsAdminProps) {
  const { category, pricingOptions, onSavePricingOption, onDeletePricingOption, innerRef } = props;
  const { colors } = useTheme();
  const [edited, setEdited] = useState<PricingOption | null>(null);
  const { error, remove, reset } = useOptionRemoval(
    { ...category, pricingOptions },
    { onRemoved: ({ id }) => onDeletePricingOption(id), onRead: props.onReadPricingOptions },
  );

  const [active] = getActiveAndRetiredPricingOptions(pricingOptions, category.id);
  const prepare = (options: PricingOption[]) =>
    options
      .sort((a, b) => Number(a.price) - Number(b.price))
      .map((option) => updateNonCustomFieldsFromCategory(option, category));
  const contributions = prepare(getContributionOptions(active));
  const advertising = prepare(getAdvertisingOptions(active));
  const handlers = { onEdit: setEdited, onDelete: (option: PricingOption) => void remove(option) };

  return (
    <View ref={innerRef} style={styles.editor}>
      {active.length === 0 ? (
        <View style={[styles.empty, { backgroundColor: colors.panel1 }]}>
          <Text lineHeight={1.4} size={15}>
            {t('noActivePricingOptions')}
          </Text>
        </View>
      ) : null}
      {error ? <NiceError buttonLabel={t('clear')} error={error} onButtonPress={reset} /> : null}
      <View style={styles.buttons}>
        {STARTING_POINTS.map(({ label, option }) => (
          <AddPricingOptionButton
            key={label}
            label={label}
            onPress={() => setEdited(prepareNewPricingOption(option, category))}
          />
        ))}
      </View>
      {contributions.length > 0 ? (
        <ContributeSection>
          <PricingOptionsScroller {...handlers} options={contributions} />
        </ContributeSection>
      ) : null}
      {advertising.length > 0 ? (
        <AdvertiseSection>
          <PricingOptionsScroller {...handlers} options={advertising} />
        </AdvertiseSection>
      ) : null}
      {edited ? (
        <PricingOptionFormModal
          category={{ ...category, pricingOptions }}
          onCancel={() => setEdited(null)}
          onSubmit={(saved) => onSavePricingOption(saved, edited.id)}
          pricingOption={edited}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 20, paddingBottom: 24 },
  empty: { padding: 16, borderRadius: 10 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
