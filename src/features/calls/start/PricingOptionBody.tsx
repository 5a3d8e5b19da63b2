import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { toTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { ContentWithShowMore } from '@/ui/controls/ContentWithShowMore';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getImageCountText, getPageCountText } from './optionTexts';
import { PricingOptionFeatureDisplay } from './PricingOptionFeatureDisplay';

/** From how much text on the body is folded, and to which height. */
const folds = { short: { weight: 50, maxHeight: 120 }, long: { weight: 450, maxHeight: 400 } };
/** A feature takes the room of so many letters. */
const FEATURE_WEIGHT = 15;

interface PricingOptionBodyProps {
  readonly option: PricingOption;
  readonly showImageMinMax: boolean;
  /** Null shows the whole text. */
  readonly collapseLength: keyof typeof folds | null;
  readonly style?: StyleProp<ViewStyle>;
}

/** What an option asks for, and what it includes. */
export function PricingOptionBody(props: PricingOptionBodyProps) {
  const { option, showImageMinMax, collapseLength, style } = props;
  const { description, features = [] } = option;
  const { colors } = useTheme();
  const fold = folds[collapseLength ?? 'long'];
  const pageCount = getPageCountText(option);
  const weight = (description?.length ?? 0) + features.length * FEATURE_WEIGHT;

  return (
    <View style={style}>
      <ContentWithShowMore
        bg={colors.panel1}
        enabled={collapseLength !== null && weight > fold.weight}
        maxHeight={fold.maxHeight}
      >
        <View style={styles.body}>
          <Text size={18} weight={600}>
            {option.title}
          </Text>
          {showImageMinMax ? (
            <Text color={colors.semiMuted} size={14} weight={500}>
              {getImageCountText(option)}
            </Text>
          ) : null}
          {description ? (
            <Text lineHeight={1.4} size={14}>
              {description}
            </Text>
          ) : null}
          <PricingOptionFeatureDisplay
            extraFeatures={
              pageCount ? [{ key: `${toTitleCase(t('estimatedPageCount'))}:`, value: pageCount }] : []
            }
            features={features}
          />
        </View>
      </ContentWithShowMore>
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: 8 } });
