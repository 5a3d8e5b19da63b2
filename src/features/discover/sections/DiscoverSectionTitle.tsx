import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { RouteRecord } from '@/navigation/routeNames';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface DiscoverSectionTitleProps {
  readonly title: ReactNode;
  readonly titleTextSize?: number;
  readonly titleWidth?: number;
  readonly count?: number | null;
  readonly subtitle?: string;
  readonly icon?: ReactNode;
  readonly viewAllRoute?: RouteRecord | null;
  /** Serves when there is no route. */
  readonly viewAllOnPress?: () => void;
  readonly paddingLeft: number;
  readonly children?: ReactNode;
}

/** Names a section, and leads to all of it. */
export function DiscoverSectionTitle(props: DiscoverSectionTitleProps) {
  const { title, titleTextSize = 18, titleWidth, count, subtitle, icon, paddingLeft, children } = props;
  const { viewAllRoute, viewAllOnPress } = props;
  const { colors } = useTheme();
  const viewAllLabel = typeof title === 'string' ? `${t('viewAll')}: ${title}` : undefined;
  const viewAll = (
    <View style={styles.viewAll}>
      <Text color={colors.semiMuted} size={14}>
        {t('viewAll')}
      </Text>
      <ChevronRightIcon color={colors.semiMuted} size={12} />
    </View>
  );

  return (
    <View style={{ paddingHorizontal: paddingLeft }}>
      <View style={styles.row}>
        {icon}
        <View style={[styles.title, { maxWidth: titleWidth }]}>
          <Text accessibilityRole="header" size={titleTextSize} weight={600}>
            {title}
          </Text>
          {typeof count === 'number' ? (
            <Text color={colors.semiMuted} size={14}>
              {formatCount(count)}
            </Text>
          ) : null}
        </View>
        {viewAllRoute ? (
          <Link {...viewAllRoute} accessibilityLabel={viewAllLabel} hitSlop={14}>
            {viewAll}
          </Link>
        ) : viewAllOnPress ? (
          <Pressable
            accessibilityLabel={viewAllLabel}
            accessibilityRole="button"
            hitSlop={14}
            onPress={viewAllOnPress}
          >
            {viewAll}
          </Pressable>
        ) : null}
      </View>
      <View style={viewAllRoute ? styles.besideLink : undefined}>
        {subtitle ? (
          <Text color={colors.semiMuted} size={13} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  viewAll: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  besideLink: { paddingRight: 95 },
  subtitle: { marginTop: 5 },
});
