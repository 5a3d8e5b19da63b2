import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CountBadge } from '@/ui/controls/CountBadge';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface RosterPanelProps {
  readonly title: string;
  readonly message?: string;
  readonly minHeight?: number;
  readonly children?: ReactNode;
}

/** Says what there is to do, or that there is nobody. */
export function RosterPanel({ title, message, minHeight = 200, children }: RosterPanelProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { minHeight, backgroundColor: colors.panel1 }]}>
      <Text center color={colors.semiMuted} size={16} weight={500}>
        {title}
      </Text>
      {message ? (
        <Text center color={colors.mutedText} lineHeight={1.4} size={14} style={styles.message}>
          {message}
        </Text>
      ) : null}
      {children}
    </View>
  );
}

interface RosterPanelButtonProps {
  readonly label: string;
  /** How many wait behind it. */
  readonly count?: number;
  readonly onPress: () => void;
}

export function RosterPanelButton({ label, count, onPress }: RosterPanelButtonProps) {
  return (
    <View style={styles.button}>
      <SimpleButton accessibilityLabel={label} height={36} onPress={onPress} style="outline">
        <View style={styles.label}>
          <Text size={14} weight={500}>
            {label}
          </Text>
          {count ? <CountBadge count={count} size={18} /> : null}
        </View>
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', justifyContent: 'center', gap: 15, padding: 20, borderRadius: 10 },
  message: { maxWidth: 280 },
  button: { width: 220, maxWidth: '100%' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
