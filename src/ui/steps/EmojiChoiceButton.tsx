import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceButton } from '@/ui/controls/ChoiceButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface EmojiChoiceButtonProps extends Pick<
  ComponentProps<typeof ChoiceButton>,
  'label' | 'sublabel' | 'selected'
> {
  /** An element is drawn as it is. */
  readonly emoji: ReactNode;
  /** Of the circle behind the emoji. */
  readonly bg: string;
  /** For signs that are drawn as letters. */
  readonly color?: string;
  readonly textSize?: number;
  readonly textWeight?: 400 | 500 | 600 | 700;
  readonly letterSpacing?: number;
}

/** An answer with an emoji before it. */
export function EmojiChoiceButton(props: EmojiChoiceButtonProps) {
  const { emoji, bg, color, textSize = 22, textWeight = 400, letterSpacing, ...choice } = props;
  const { colors } = useTheme();
  return (
    <ChoiceButton
      {...choice}
      icon={
        <View style={[styles.circle, { backgroundColor: bg }]}>
          {typeof emoji === 'string' ? (
            <Text
              allowFontScaling={false}
              center
              color={color ?? colors.semiMuted}
              size={textSize}
              style={{ letterSpacing }}
              weight={textWeight}
            >
              {emoji}
            </Text>
          ) : (
            emoji
          )}
        </View>
      }
      iconWidth={55}
    />
  );
}

const styles = StyleSheet.create({
  circle: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center', borderRadius: 23 },
});
