import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { getViewerProfile, isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getConversationListRoute, getNotificationListRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import { CountBadge } from '@/ui/controls/CountBadge';
import type { IconProps } from '@/ui/icons/iconProps';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { NotificationsIcon } from '@/ui/icons/NotificationsIcon';
import { SearchIcon2 } from '@/ui/icons/SearchIcon2';
import { Link } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

import { findInboxWithNews } from './findInboxWithNews';
import { useNotificationContext } from './NotificationProvider';
import { useUnseenNotificationCounts } from './useUnseenNotificationCounts';

interface MobileSubnavIconsProps {
  readonly showNotifications?: boolean;
  readonly showMessages?: boolean;
  readonly showSearch?: boolean;
}

/** The member's inbox and the search, at the right end of a tab's title. */
export function MobileSubnavIcons({ showNotifications, showMessages, showSearch }: MobileSubnavIconsProps) {
  const session = useSession();
  const sessionSlug = getViewerProfile(session)?.slug ?? null;
  const notifCtx = useNotificationContext(sessionSlug);
  const counts = useUnseenNotificationCounts({ notifCtx, sessionSlug });
  const leadToNews = (tab: 'notifications' | 'messages') =>
    isLoggedIn(session) ? findInboxWithNews(tab, session, notifCtx.allInfoBySlug) : {};

  return (
    <View style={styles.row}>
      {showNotifications !== false ? (
        <HeaderIcon
          count={counts.totalUnseenNotificationCount}
          icon={NotificationsIcon}
          label={t('notifications')}
          route={getNotificationListRoute(leadToNews('notifications'))}
        />
      ) : null}
      {showMessages !== false ? (
        <HeaderIcon
          count={counts.totalUnseenConversationCount}
          icon={InboxIcon}
          label={t('messages')}
          route={getConversationListRoute(leadToNews('messages'))}
        />
      ) : null}
      {showSearch !== false ? (
        <HeaderIcon count={0} icon={SearchIcon2} label={t('search')} route={{ routeName: 'omnisearch' }} />
      ) : null}
    </View>
  );
}

interface HeaderIconProps {
  readonly icon: ComponentType<IconProps>;
  readonly label: string;
  readonly route: RouteRecord;
  readonly count: number;
}

function HeaderIcon({ icon: Icon, label, route, count }: HeaderIconProps) {
  const { colors } = useTheme();
  return (
    <Link {...route} accessibilityLabel={count > 0 ? t('unseenCount', { label, count }) : label}>
      <View style={styles.cell}>
        <Icon color={count > 0 ? colors.fg : colors.semiMuted} size={24} />
        {count > 0 ? (
          <View style={styles.badge}>
            <CountBadge count={count} size={16} />
          </View>
        ) : null}
      </View>
    </Link>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { padding: 10 },
  badge: { position: 'absolute', top: 4, left: 24, pointerEvents: 'none' },
});
