import { t } from '@/core/texts/translations';
import { getUnseenCount, type InboxTab } from '@/domain/messages/getUnseenCount';
import type { UnseenCounts } from '@/member/news/notificationCounts';
import { useRouter } from '@/navigation/router';
import { InboxActiveIcon } from '@/ui/icons/InboxActiveIcon';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { NotificationsActiveIcon } from '@/ui/icons/NotificationsActiveIcon';
import { NotificationsIcon } from '@/ui/icons/NotificationsIcon';
import { SubmissionsActiveIcon } from '@/ui/icons/SubmissionsActiveIcon';
import { SubmissionsIcon } from '@/ui/icons/SubmissionsIcon';
import { SubnavTabBar, SubnavTabBarItem } from '@/ui/navigation/SubnavTabBar';

const ICONS = {
  notifications: [NotificationsIcon, NotificationsActiveIcon],
  messages: [InboxIcon, InboxActiveIcon],
  submissions: [SubmissionsIcon, SubmissionsActiveIcon],
} as const;

export function getInboxTitle(tab: string): string {
  return Object.hasOwn(ICONS, tab) ? t(tab as InboxTab) : t('inbox');
}

interface InboxNavProps {
  /** Whose inbox it is. */
  readonly slug: string;
  readonly canSubmit: boolean;
  readonly selectedTab: string;
  readonly notifInfo: UnseenCounts | null | undefined;
}

/** What an inbox holds, with what is new in it. */
export function InboxNav({ slug, canSubmit, selectedTab, notifInfo }: InboxNavProps) {
  const { replaceParams } = useRouter();
  const renderTab = (tab: InboxTab) => {
    const isActive = tab === selectedTab;
    return (
      <SubnavTabBarItem
        active={isActive}
        badgeCount={getUnseenCount(notifInfo, tab)}
        iconComponent={ICONS[tab][isActive ? 1 : 0]}
        key={tab}
        label={t(tab)}
        onPress={() => replaceParams({ slug, tab, refreshedAt: Date.now() })}
      />
    );
  };
  return (
    <SubnavTabBar>
      {renderTab('notifications')}
      {renderTab('messages')}
      {canSubmit ? renderTab('submissions') : null}
    </SubnavTabBar>
  );
}
