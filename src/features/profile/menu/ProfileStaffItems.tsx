import { useWindowDimensions } from 'react-native';

import type { Session } from '@/core/session/session';
import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { isModeratorAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { isPublication } from '@/domain/works/workCredits';
import { useProfileMuting } from '@/member/staff/useProfileMuting';
import {
  getAdminRoute,
  getConversationListRoute,
  getNotificationListRoute,
  getPublisherDashboardRoute,
  getSettingsListRoute,
  getSettingsRoute,
  getSubmissionListRoute,
} from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import { ActionSheetItem } from '@/ui/dialogs/ActionSheetModal';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { MutedOffIcon } from '@/ui/icons/MutedOffIcon';
import { MutedOnIcon } from '@/ui/icons/MutedOnIcon';
import { NotificationsIcon } from '@/ui/icons/NotificationsIcon';
import { PublisherDashboardIcon } from '@/ui/icons/PublisherDashboardIcon';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';
import { SubmissionsIcon } from '@/ui/icons/SubmissionsIcon';

interface ProfileStaffItemsProps {
  readonly session: Session;
  readonly profile: Profile;
  readonly detail: ProfileDetail | null;
}

/** The staff's ways to what the member sees, and to their own tools. */
export function ProfileStaffItems({ session, profile, detail }: ProfileStaffItemsProps) {
  const isDesktop = isDesktopWidth(useWindowDimensions().width);
  const { slug } = profile;
  // A conversation knows its people without their details.
  const { data: stored } = useProfileDetailFetcher(slug, null, { revalidate: false });
  const [isMuted, toggleMuted] = useProfileMuting(profile, stored?.detail ?? detail);
  const inbox = { routeName: 'inbox-other', slug } as const;

  return (
    <>
      <ActionSheetItem
        icon={InfoCircleOutlineIcon}
        secondary
        {...toLink(getAdminRoute(`/profile/${profile.id}`))}
      >
        {t('adminInfo')}
      </ActionSheetItem>
      <ActionSheetItem
        icon={SettingsOutlineIcon}
        secondary
        {...toLink(isDesktop ? getSettingsRoute({ slug, section: 'admin' }) : getSettingsListRoute({ slug }))}
      >
        {t('adminSettings')}
      </ActionSheetItem>
      <ActionSheetItem icon={NotificationsIcon} secondary {...toLink(getNotificationListRoute(inbox))}>
        {t('viewNotifications')}
      </ActionSheetItem>
      <ActionSheetItem icon={InboxIcon} secondary {...toLink(getConversationListRoute(inbox))}>
        {t('viewMessages')}
      </ActionSheetItem>
      {isPublication(profile) ? (
        <ActionSheetItem
          icon={PublisherDashboardIcon}
          secondary
          {...toLink(getPublisherDashboardRoute({ slug }))}
        >
          {t('publisherDashboard')}
        </ActionSheetItem>
      ) : (
        <ActionSheetItem icon={SubmissionsIcon} secondary {...toLink(getSubmissionListRoute(inbox))}>
          {t('viewSubmissions')}
        </ActionSheetItem>
      )}
      {isModeratorAdmin(session) ? (
        <ActionSheetItem icon={isMuted ? MutedOffIcon : MutedOnIcon} onSelect={toggleMuted} secondary>
          {t(isMuted ? 'unmuteProfile' : 'muteProfile')}
        </ActionSheetItem>
      ) : null}
    </>
  );
}

function toLink({ routeName, params }: RouteRecord) {
  return { routeName, routeParams: params };
}
