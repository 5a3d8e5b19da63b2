import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { formatPrice } from '@/domain/submissions/optionPrices';
import { type ButtonStyle, getTextColorStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface StartButtonProps {
  /** In dollars. */
  readonly price: number;
  /** Given to the button that takes the option at its reduced price. */
  readonly proPrice?: number | null;
  /** What the button chooses, for those who don't see the card around it. */
  readonly optionTitle: string;
  readonly style: ButtonStyle;
  readonly onPress: () => void;
  readonly startText?: string | null;
  readonly startSelectedText?: string | null;
  readonly textSize?: number;
  readonly selected?: boolean;
  readonly loading?: boolean;
  /** Shows the price beside the reduced one. */
  readonly showDiscount?: boolean;
}

/** Takes an option, and says what it costs. */
export function StartButton(props: StartButtonProps) {
  const {
    price,
    proPrice = null,
    optionTitle,
    style,
    textSize = 15,
    selected,
    loading,
    showDiscount,
  } = props;
  const { color } = getTextColorStyle(useTheme().theme, style, loading);
  const label = (selected && props.startSelectedText) || props.startText || t('start');
  const shownPrice = proPrice ?? price;
  const priceText = formatPrice(shownPrice);

  return (
    <SimpleButton
      accessibilityLabel={`${label}: ${optionTitle}, ${priceText}`}
      disabled={loading}
      height={44}
      onPress={props.onPress}
      style={style}
    >
      <View style={styles.content}>
        {selected ? <CheckThinIcon color={color} size={textSize} /> : null}
        <Text color={color} numberOfLines={1} size={textSize} style={styles.label} weight={600}>
          {label}
        </Text>
        {showDiscount && proPrice !== null ? (
          <Text color={color} size={textSize - 2} style={styles.oldPrice}>
            {formatPrice(price)}
          </Text>
        ) : null}
        <Text color={color} size={textSize - 1} weight={600}>
          {priceText}
        </Text>
        {shownPrice === 0 ? null : (
          <Text color={color} size={textSize - 3}>
            {t('usd')}
          </Text>
        )}
      </View>
    </SimpleButton>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 8 },
  label: { flex: 1 },
  oldPrice: { opacity: 0.5, textDecorationLine: 'line-through' },
});
