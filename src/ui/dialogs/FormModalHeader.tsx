import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { type ButtonStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

interface FormModalHeaderProps {
  readonly title?: string;
  /** `null` shows no words. */
  readonly cancelLabel?: string | null;
  readonly submitLabel: string;
  readonly submitStyle?: ButtonStyle;
  readonly isDisabled?: boolean;
  readonly isBusy?: boolean;
  readonly onCancel: () => void;
  readonly onSubmit: () => void;
}

/** The bar of a form modal: cancel, title, submit. */
export function FormModalHeader(props: FormModalHeaderProps) {
  const { title, cancelLabel = t('cancel'), submitStyle = 'primary', isBusy = false } = props;
  const { subnavHeight } = useNavDimensions();
  const { colors } = useTheme();
  const hasLargeText = useHasLargeText();
  // Large letters need every bit of room: "Measurements" would break within the word.
  const side = hasLargeText ? null : styles.side;

  return (
    <View style={[styles.bar, { minHeight: subnavHeight, borderColor: colors.divider }]}>
      <View style={side}>
        <Pressable
          accessibilityLabel={cancelLabel ?? t('close')}
          accessibilityRole="button"
          hitSlop={7}
          onPress={props.onCancel}
          style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
        >
          <Text center color={colors.offFg} numberOfLines={1} size={15} weight={500}>
            {cancelLabel}
          </Text>
        </Pressable>
      </View>
      <View style={[styles.middle, hasLargeText && styles.closeMiddle]}>
        <Text
          accessibilityRole="header"
          center
          color={colors.fg}
          lineHeight={1.1}
          maxFontSizeMultiplier={1.2} // it stands between two buttons
          size={16}
          weight={600}
        >
          {title}
        </Text>
      </View>
      <View style={[side, styles.submit]}>
        <SimpleButton
          customStyle={[styles.submitButton, hasLargeText && styles.asWideAsLabel]}
          disabled={props.isDisabled}
          height={36}
          loading={isBusy}
          onPress={props.onSubmit}
          style={submitStyle}
          textSize={15}
        >
          {props.submitLabel}
        </SimpleButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  side: { flex: 1 },
  middle: { flex: 2, paddingHorizontal: 8 },
  closeMiddle: { paddingHorizontal: 4 },
  cancel: { minWidth: 44, maxWidth: 110, height: 36, paddingLeft: 10, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  submit: { alignItems: 'flex-end', paddingRight: 10 },
  submitButton: { maxWidth: 130 },
  asWideAsLabel: { width: 'auto' },
});
