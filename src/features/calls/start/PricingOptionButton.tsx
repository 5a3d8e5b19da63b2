import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { PricingOption } from '@/domain/calls/pricingOption';
import { canSelectPaidOption, getListPrice, getReducedPrice } from '@/domain/submissions/optionPrices';
import { Hoverable } from '@/ui/controls/Hoverable';
import { AccentGradient } from '@/ui/theme/gradients';
import { useTheme } from '@/ui/theme/themes';

import { PricingOptionBody } from './PricingOptionBody';
import { PricingOptionEditButtons } from './PricingOptionEditButtons';
import { PricingOptionHeader } from './PricingOptionHeader';
import { RefundPolicy } from './RefundPolicy';
import { StartButton } from './StartButton';

interface PricingOptionButtonProps {
  readonly option: PricingOption;
  readonly selected?: boolean;
  /** Without it the card only tells of the option. */
  readonly onStart?: (option: PricingOption, isProOption: boolean) => void;
  readonly startButtonText?: string | null;
  readonly startButtonSelectedText?: string | null;
  readonly startButtonTextSize?: number;
  /** Takes no presses. */
  readonly startLoading?: boolean;
  readonly showImageMinMax?: boolean;
  readonly showDiscount?: boolean;
  /** Folds a long text. */
  readonly collapseDescription?: boolean;
  readonly collapseLength?: 'short';
  /** `false` leaves the frame of a selected card plain. */
  readonly showGradient?: boolean;
  readonly hideUnselectedButton?: boolean;
  /** For who manages the call: every price, and the buttons to change the option. */
  readonly isEditorView?: boolean;
  /** In the editor's view, lets options be pressed that this phone can't pay for. */
  readonly disableCheckForPaymentSupport?: boolean;
  readonly showRefundPolicyWarning?: boolean;
  readonly onPressEdit?: (option: PricingOption) => void;
  readonly onPressDelete?: (option: PricingOption) => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly innerStyle?: StyleProp<ViewStyle>;
  readonly descriptionStyle?: StyleProp<ViewStyle>;
  readonly buttonsStyle?: StyleProp<ViewStyle>;
}

/** One way to submit to a call: what one gets, how soon, and for how much. */
export const PricingOptionButton = memo(function PricingOptionButton(props: PricingOptionButtonProps) {
  const { option, selected = false, onStart, startLoading = false, isEditorView = false } = props;
  const { onPressEdit, onPressDelete } = props;
  const { colors } = useTheme();
  const listPrice = getListPrice(option);
  const reducedPrice = getReducedPrice(option);
  const hasMinLevel = Boolean(option.minProfileLevel);
  const hasButtons = onStart && (selected || !props.hideUnselectedButton);
  const hasEditButtons = isEditorView && onPressEdit && onPressDelete;

  const choose = (isProOption: boolean) => {
    const isUnchecked = isEditorView && props.disableCheckForPaymentSupport;
    if (onStart && (isUnchecked || canSelectPaidOption(option))) onStart(option, isProOption);
  };
  const button = {
    optionTitle: option.title,
    price: listPrice,
    startText: props.startButtonText,
    startSelectedText: props.startButtonSelectedText,
    textSize: props.startButtonTextSize,
    selected,
    loading: startLoading,
    showDiscount: props.showDiscount,
  };

  return (
    <View style={[styles.card, { backgroundColor: colors.panel1 }, props.style]}>
      {selected && props.showGradient !== false ? (
        <AccentGradient style={StyleSheet.absoluteFill} type="muted" />
      ) : null}
      <Hoverable style={styles.stretch}>
        {(isHovered) => (
          // Its buttons say the same to a screen reader, which would take the whole card for one of them.
          <Pressable
            accessible={false}
            disabled={!onStart || startLoading}
            focusable={false}
            onPress={() => choose(reducedPrice !== null || hasMinLevel)}
            style={[
              styles.inner,
              { backgroundColor: isHovered ? colors.panel1Hover : colors.panel1 },
              props.innerStyle,
            ]}
          >
            <View style={hasEditButtons && styles.besideEditButtons}>
              <PricingOptionHeader option={option} />
            </View>
            <PricingOptionBody
              collapseLength={props.collapseDescription ? (props.collapseLength ?? 'long') : null}
              option={option}
              showImageMinMax={props.showImageMinMax !== false}
              style={props.descriptionStyle}
            />
            <View style={props.buttonsStyle}>
              {hasButtons && reducedPrice !== null ? (
                <StartButton
                  {...button}
                  onPress={() => choose(true)}
                  proPrice={reducedPrice}
                  style="primary"
                />
              ) : null}
              {hasButtons && (reducedPrice === null || hasMinLevel || isEditorView) ? (
                <View style={reducedPrice !== null && styles.secondButton}>
                  <StartButton
                    {...button}
                    onPress={() => choose(hasMinLevel)}
                    style={reducedPrice === null ? 'primary' : 'outline'}
                  />
                </View>
              ) : null}
              <RefundPolicy option={option} showWarning={props.showRefundPolicyWarning} />
            </View>
          </Pressable>
        )}
      </Hoverable>
      {hasEditButtons ? (
        <PricingOptionEditButtons
          onPressDelete={() => onPressDelete(option)}
          onPressEdit={() => onPressEdit(option)}
          title={option.title}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', padding: 2 },
  stretch: { flexGrow: 1 },
  inner: { flexGrow: 1, borderRadius: 10, padding: 15, gap: 12 },
  besideEditButtons: { marginRight: 73 },
  secondButton: { marginTop: 10 },
});
