import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** What to say in an intro video. */
export function ModelIntroVideoSteps() {
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      {(['introVideoTip1', 'introVideoTip2', 'introVideoTip3'] as const).map((tip, index) => (
        <View accessible key={tip} style={styles.row}>
          <View style={[styles.badge, { backgroundColor: colors.panel3 }]}>
            <Text size={12} weight={600}>
              {String(index + 1)}
            </Text>
          </View>
          <Text color={colors.semiMuted} style={styles.tip}>
            {t(tip)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 240, alignSelf: 'center', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  tip: { flex: 1 },
});
