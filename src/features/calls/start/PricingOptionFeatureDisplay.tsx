import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PricingOptionFeature } from '@/domain/calls/pricingOption';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getFeatureText, sortFeatures } from './optionTexts';

interface PricingOptionFeatureDisplayProps {
  readonly features: readonly PricingOptionFeature[];
  readonly extraFeatures?: readonly { readonly key: string; readonly value?: string | null }[];
}

/** What the submitter gets once the submission is accepted. */
export function PricingOptionFeatureDisplay({
  features,
  extraFeatures = [],
}: PricingOptionFeatureDisplayProps) {
  const { colors } = useTheme();
  if (features.length === 0 && extraFeatures.length === 0) return null;
  const lines = [
    ...sortFeatures(features).map((feature) => ({ id: String(feature.id), text: getFeatureText(feature) })),
    ...extraFeatures.map(({ key, value }) => ({ id: key, text: value ? `${key} ${value}` : key })),
  ];
  return (
    <View style={styles.list}>
      <Text color={colors.semiMuted} size={14} weight={500}>
        {`${t('includedIfAccepted')}:`}
      </Text>
      {lines.map(({ id, text }) => (
        <Text key={id} lineHeight={1.3} size={14}>
          {`·  ${text}`}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 4 } });
