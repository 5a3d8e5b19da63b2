import { Pressable, StyleSheet, View } from 'react-native';

import type { Credit } from '@/domain/works/work';
import { UnverifiedHeadshot } from '@/features/people/headshot/UnverifiedHeadshot';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Stands for somebody whom only members get to see. */
export function HiddenCreditItem({ credit }: { readonly credit: Credit }) {
  const { colors } = useTheme();
  const redirect = useRedirectIfLoggedOut();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => redirect({ source: 'viewCredit' })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.headshot}>
        <UnverifiedHeadshot size={44} />
      </View>
      <View style={styles.texts}>
        <Text size={14} weight={500}>
          [Hidden]
        </Text>
        <Text color={colors.semiMuted} size={12}>
          {credit.specialtyNames.join(', ')}
          <Text color={colors.muted}> · Join to reveal</Text>
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8, paddingLeft: 24 },
  headshot: { width: 48, alignItems: 'center' },
  texts: { flex: 1 },
  pressed: { opacity: 0.6 },
});
