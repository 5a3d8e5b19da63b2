import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Leads to who asked to connect. */
export function ConnectionRequestCountPrompt({ count }: { readonly count: number | null }) {
  const { colors } = useTheme();
  if (!count) return null;
  const text = t('invitationsThatWait', { count });
  return (
    <Link
      accessibilityLabel={`${count} ${text}`}
      routeName="discover"
      style={[styles.card, { borderColor: colors.divider, backgroundColor: colors.bg }]}
    >
      <View style={[styles.count, { backgroundColor: colors.accent }]}>
        <Text color="#fff" size={13} weight={600}>
          {count}
        </Text>
      </View>
      <Text size={15} style={styles.text} weight={500}>
        {text}
      </Text>
      <ChevronRightIcon color={colors.mutedText} size={16} />
    </Link>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 10,
  },
  count: { minWidth: 26, alignItems: 'center', paddingHorizontal: 8, paddingVertical: 3, borderRadius: 13 },
  text: { flex: 1 },
});
