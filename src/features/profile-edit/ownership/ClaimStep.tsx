import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ClaimStepProps {
  readonly title: string;
  readonly text: string;
  readonly legal?: string;
  readonly width?: number;
  /** The buttons. */
  readonly children: ReactNode;
}

/** One question or answer of the way to a profile of one's own. */
export function ClaimStep({ title, text, legal, width = 300, children }: ClaimStepProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.step}>
      <Text accessibilityRole="header" center color={colors.fg} size={20} weight={600}>
        {title}
      </Text>
      <View style={styles.text}>
        <Text center color={colors.semiMuted} lineHeight={1.4} size={15}>
          {text}
        </Text>
      </View>
      <View style={[styles.buttons, { maxWidth: width }]}>{children}</View>
      {legal ? (
        <View style={{ maxWidth: width }}>
          <Text center color={colors.mutedText} lineHeight={1.4} size={12}>
            {legal}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { width: '100%', alignItems: 'center', gap: 20 },
  text: { maxWidth: 400 },
  buttons: { width: '100%', gap: 10 },
});
