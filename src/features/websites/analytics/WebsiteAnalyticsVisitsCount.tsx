import { Pressable, StyleSheet } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { fetchVisitCount, type VisitQuery } from './websiteAnalyticsApi';

interface WebsiteAnalyticsVisitsCountProps extends VisitQuery {
  /** Whether the chart and the lists show what is counted here. */
  readonly isShown: boolean;
  readonly onPress: () => void;
}

export function WebsiteAnalyticsVisitsCount(props: WebsiteAnalyticsVisitsCountProps) {
  const { isShown, onPress, ...query } = props;
  const { data: count } = useFetcher(fetchVisitCount, query).req;
  const { colors } = useTheme();

  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isShown}
      onPress={onPress}
      style={({ pressed }) => [styles.count, pressed && styles.pressed]}
    >
      <Text color={colors.mutedText} weight={500}>
        {t(query.uniqueVisitors ? 'uniqueVisitors' : 'pageviews')}
      </Text>
      <Text size={32} weight={700}>
        {count === null ? '—' : formatCount(count)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  count: { flex: 1, gap: 4, paddingVertical: 5 },
  pressed: { opacity: 0.6 },
});
