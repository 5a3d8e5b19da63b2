/*
 * Draws a round icon button over a muted gradient, pinned to the right edge of whatever positioned
 * parent holds it. The press goes straight to `onPress`; whether there is anything to send is for
 * the caller to decide.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { keepFocus } from '@/platform/keepFocus';
import { IconButton } from '@/ui/controls/IconButton';
import { SendIcon } from '@/ui/icons/SendIcon';
import { AccentGradient } from '@/ui/theme/gradients';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

/**
 * Shared by the button's box and the circle behind it, which must match; half of it, 17, makes the
 * circle round.
 */
const SIZE = 34;

/** Stands at the right end of a message. */
export function SendButton({ onPress }: { readonly onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <SlideIn amount={0} style={styles.place}>
      <View {...keepFocus}>
        <AccentGradient style={styles.circle} type="muted" />
        <IconButton box={SIZE} label={t('send')} onPress={onPress}>
          <SendIcon color={colors.defaultButtonFg} size={18} />
        </IconButton>
      </View>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: -2 },
  circle: { position: 'absolute', width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
