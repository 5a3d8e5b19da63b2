import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface StartStepHeadingProps {
  readonly title: string;
  /** An element is drawn as it is. */
  readonly subtitle?: ReactNode;
  /** Of the title's letters. */
  readonly size?: number;
  readonly maxWidth?: number;
}

/** What a step asks. */
export function StartStepHeading({ title, subtitle, size = 24, maxWidth }: StartStepHeadingProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.column, { maxWidth }]}>
        <Text accessibilityRole="header" center color={colors.fg} size={size} weight={600}>
          {title}
        </Text>
        {typeof subtitle === 'string' && subtitle ? (
          <Text center color={colors.semiMuted} lineHeight={1.3} size={14}>
            {subtitle}
          </Text>
        ) : (
          subtitle
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', alignItems: 'center' },
  column: { width: '100%', gap: 10 },
});
