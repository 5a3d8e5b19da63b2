import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { RouteRecord } from '@/navigation/routeNames';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface GetPublishedSectionTitleProps {
  readonly paddingLeft: number;
  readonly title: ReactNode;
  readonly titleWidth?: number;
  readonly subtitle?: ReactNode;
  readonly icon?: ReactNode;
  /** Where the whole list is. */
  readonly viewAllRoute?: RouteRecord;
  readonly children?: ReactNode;
}

/** Stands above a list of calls or publishers. */
export function GetPublishedSectionTitle(props: GetPublishedSectionTitleProps) {
  const { paddingLeft, title, titleWidth, subtitle, icon, viewAllRoute, children } = props;
  const { colors } = useTheme();

  return (
    <View style={{ paddingHorizontal: paddingLeft }}>
      <View style={styles.row}>
        {icon ? <View style={styles.icon}>{icon}</View> : null}
        <View style={viewAllRoute ? styles.titleBesideLink : styles.title}>
          <Text accessibilityRole="header" size={18} style={{ width: titleWidth }} weight={600}>
            {title}
          </Text>
        </View>
        {viewAllRoute ? (
          <View style={styles.linkArea}>
            <Link
              {...viewAllRoute}
              accessibilityLabel={typeof title === 'string' ? `${t('viewAll')}: ${title}` : undefined}
              hitSlop={14}
              style={styles.link}
            >
              <Text color={colors.muted} numberOfLines={1} size={14}>
                {t('viewAll')}
              </Text>
              <ChevronRightIcon color={colors.muted} size={12} />
            </Link>
          </View>
        ) : null}
      </View>
      <View style={[styles.below, viewAllRoute && styles.clearOfLink]}>
        {subtitle ? (
          <Text color={colors.semiMuted} size={13}>
            {subtitle}
          </Text>
        ) : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  icon: { alignSelf: 'flex-start', paddingRight: 6 },
  title: { flex: 1 },
  titleBesideLink: { flex: 2 },
  linkArea: { flex: 1, alignItems: 'flex-end' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  below: { gap: 5, paddingTop: 5 },
  clearOfLink: { paddingRight: 95 },
});
