import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { toTitleCase } from '@/core/texts/strings';
import type { PricingOptionFeature } from '@/domain/calls/pricingOption';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { ErrorOutline } from '@/ui/controls/ErrorOutline';

import {
  areTitlesEqual,
  createFeature,
  createPricingOptionFeatureType,
  getFeatureByTitle,
  getBoxTitles,
} from './featureRules';
import { FeatureTypePriorityField } from './FeatureTypePriorityField';
import { fetchApprovedFeatureTypes } from './fetchApprovedFeatureTypes';
import { NewFeatureField } from './NewFeatureField';

interface MultiFeatureChooserProps {
  /** 0 for an option that is not saved yet. */
  readonly pricingOptionId: number;
  readonly medium: string;
  readonly defaultValue: readonly PricingOptionFeature[];
  readonly onChange: (features: readonly PricingOptionFeature[]) => void;
  readonly error?: unknown;
  /** The titles of the features that still need a timeframe. */
  readonly priorityErrors: readonly string[];
  readonly inputRef?: Ref<View>;
}

/** What people get when their work is accepted. */
export function MultiFeatureChooser(props: MultiFeatureChooserProps) {
  const { pricingOptionId, medium, defaultValue, onChange, error, priorityErrors, inputRef } = props;
  const { req } = useFetcher(fetchApprovedFeatureTypes, { medium });
  const [chosen, setChosen] = useState(defaultValue);
  const [typedTitles, setTypedTitles] = useState<readonly string[]>([]);

  const approved = (req.data ?? []).map((featureType) => createFeature(featureType, pricingOptionId));
  const getTitles = (features: readonly PricingOptionFeature[]) =>
    features.map(({ featureType }) => featureType.title);
  const titles = getBoxTitles(...getTitles(approved), ...getTitles(defaultValue), ...typedTitles);
  const half = Math.floor(titles.length / 2);

  const change = (features: readonly PricingOptionFeature[]) => {
    setChosen(features);
    onChange(features);
  };
  const createTyped = (title: string) =>
    createFeature(createPricingOptionFeatureType(title), pricingOptionId);
  const handleChange = (title: string, isChosen: boolean) => {
    if (isChosen) change([...chosen, getFeatureByTitle(approved, title) ?? createTyped(title)]);
    else change(chosen.filter(({ featureType }) => !areTitlesEqual(featureType.title, title)));
  };
  const onChangeCustom = (feature: PricingOptionFeature) => {
    const { title } = feature.featureType;
    if (getFeatureByTitle(chosen, title)) return;
    setTypedTitles([...typedTitles, title]);
    change([...chosen, feature]);
  };
  const handleSetPriorityTimeframe = (title: string, priorityTimeframeHours: number) => {
    change(
      chosen.map((feature) =>
        areTitlesEqual(feature.featureType.title, title) ? { ...feature, priorityTimeframeHours } : feature,
      ),
    );
  };

  return (
    <View ref={inputRef}>
      <View style={styles.columns}>
        {[titles.slice(0, half), titles.slice(half)].map((column, index) => (
          <View key={index} style={styles.column}>
            {column.map((title) => (
              <CheckboxWithLabel
                checked={getFeatureByTitle(chosen, title) !== undefined}
                key={title}
                onChange={(isChosen) => handleChange(title, isChosen)}
                size={20}
                textSize={15}
              >
                {toTitleCase(title)}
              </CheckboxWithLabel>
            ))}
          </View>
        ))}
        {error ? <ErrorOutline style={styles.error} /> : null}
      </View>
      <NewFeatureField
        approved={approved.filter(({ featureType }) => !getFeatureByTitle(chosen, featureType.title))}
        onAdd={onChangeCustom}
        onAddTitle={(title) => onChangeCustom(createTyped(title))}
      />
      {chosen
        .filter(({ featureType }) => featureType.priority)
        .map((feature) => {
          const { title } = feature.featureType;
          const saved = defaultValue.find(({ id }) => id !== 0 && id === feature.id);
          return (
            <FeatureTypePriorityField
              defaultValue={saved?.priorityTimeframeHours || undefined}
              error={
                !feature.priorityTimeframeHours && priorityErrors.some((one) => areTitlesEqual(one, title))
              }
              key={title}
              onChange={(hours) => handleSetPriorityTimeframe(title, hours)}
              title={title}
            />
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 15, paddingBottom: 4 },
  column: { flex: 1, gap: 24 },
  error: { top: -5, right: -8, bottom: -8, left: -8, borderRadius: 12 },
});
