import { StyleSheet, View } from 'react-native';

import { AdminDeleteRequestDialog } from '@/admin/requests/AdminDeleteRequestDialog';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { isSuperAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { updateProfileOver18 } from '@/domain/profile/profileEditApi';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import {
  getAdminRoute,
  getConversationListRoute,
  getNotificationListRoute,
  getPublisherDashboardRoute,
  getSettingsRoute,
  getSubmissionListRoute,
} from '@/navigation/routeHelpers';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { CopyIcon } from '@/ui/icons/CopyIcon';
import { IdCardIcon } from '@/ui/icons/IdCardIcon';
import { ImpersonateIcon } from '@/ui/icons/ImpersonateIcon';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { LockIcon } from '@/ui/icons/LockIcon';
import { NotificationsIcon } from '@/ui/icons/NotificationsIcon';
import { PublisherDashboardIcon } from '@/ui/icons/PublisherDashboardIcon';
import { RobotIcon } from '@/ui/icons/RobotIcon';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';
import { SubmissionsIcon } from '@/ui/icons/SubmissionsIcon';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { UnderageIcon } from '@/ui/icons/UnderageIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

import { AdminSidebarButton } from './AdminSidebarButton';
import { AdvancedProfileButtons } from './AdvancedProfileButtons';
import { GridDivider } from './GridDivider';
import { requestBotReview } from './profileActionApi';
import { isProfileLocked } from './profileLock';
import { useProfileAction } from './useProfileAction';
import { useToggleLockProfile } from './useToggleLockProfile';

interface AdminSidebarProfileButtonsProps {
  readonly profile: Profile;
  /** Called after every change that staff made. */
  readonly onRefresh?: () => unknown;
}

/** All that staff can do with a profile. What only the highest of them may do is drawn for the others too, but off. */
export function AdminSidebarProfileButtons({ profile, onRefresh }: AdminSidebarProfileButtonsProps) {
  const { id, slug, profileType, securityLevel, admin } = profile;
  const { colors } = useTheme();
  const isSuper = isSuperAdmin(useLoggedInSession());
  const run = useProfileAction(profile, onRefresh);
  const lock = useToggleLockProfile({ profile, onRefresh });
  const [isAdvanced, toggleAdvanced] = useToggleState(false);
  const [isDeleting, , startDeleting, endDeleting] = useToggleState(false);

  const isOver18 = admin?.over18 !== false;
  const inbox = { slug, routeName: 'inbox-other' } as const;
  const mergeParams = securityLevel === UnclaimedLevel ? { sourceSlug: slug } : { destSlug: slug };

  function reviewByBot() {
    showActionFeedback({ type: 'info', message: t('botReviewRequested') });
    return run((apiClient) => requestBotReview(apiClient, { slug }), t('botReviewCompleted'));
  }

  return (
    <View style={styles.grid}>
      <AdminSidebarButton
        icon={SettingsOutlineIcon}
        label={t('settings')}
        route={getSettingsRoute({ slug, section: 'admin' })}
      />
      <AdminSidebarButton
        icon={InfoCircleOutlineIcon}
        label={t('adminInfo')}
        route={getAdminRoute(`/profile/${id}`)}
      />
      <AdminSidebarButton
        disabled={isPublisherProfile(profile)}
        icon={SubmissionsIcon}
        label={t('submissions')}
        route={getSubmissionListRoute(inbox)}
      />
      <AdminSidebarButton
        disabled={profileType !== 'organization'}
        icon={PublisherDashboardIcon}
        label={t('dashboard')}
        route={getPublisherDashboardRoute({ slug })}
      />
      <AdminSidebarButton icon={InboxIcon} label={t('messages')} route={getConversationListRoute(inbox)} />
      <AdminSidebarButton
        icon={NotificationsIcon}
        label={t('notifications')}
        route={getNotificationListRoute(inbox)}
      />
      <AdminSidebarButton
        icon={IdCardIcon}
        label={t('profileReview')}
        route={getAdminRoute(`/portfolio-review/${slug}`)}
      />
      <GridDivider />
      <AdminSidebarButton disabled icon={ImpersonateIcon} label={t('impersonate')} />
      <AdminSidebarButton
        icon={LockIcon}
        label={t(isProfileLocked(profile) ? 'unlock' : 'lock')}
        onPress={lock.toggleLock}
      />
      <AdminSidebarButton
        icon={UnderageIcon}
        label={t(isOver18 ? 'markUnder18' : 'markOver18')}
        onPress={() =>
          run((apiClient) => updateProfileOver18(apiClient, { slug, over18: !isOver18 }), t('over18Updated'))
        }
      />
      <AdminSidebarButton
        disabled={!isSuper}
        icon={XThinIcon}
        label={t('clearOut')}
        route={getAdminRoute(`/profiles/view-clearout/${id}`)}
      />
      <AdminSidebarButton
        disabled={!isSuper}
        icon={CopyIcon}
        label={t('merge')}
        route={{ routeName: 'merge-profiles', params: mergeParams }}
      />
      <AdminSidebarButton icon={RobotIcon} label={t('BotReview')} onPress={reviewByBot} />
      <AdminSidebarButton
        color={colors.destructiveFg}
        disabled={!isSuper}
        icon={TrashOutlineIcon}
        label={t('delete')}
        onPress={startDeleting}
      />
      <AdminSidebarButton
        icon={isAdvanced ? ChevronUpIcon : ChevronDownIcon}
        label={t('advanced')}
        onPress={toggleAdvanced}
      />
      {isAdvanced ? <AdvancedProfileButtons onRefresh={onRefresh} profile={profile} run={run} /> : null}
      <GridDivider />

      {isDeleting ? (
        <AdminDeleteRequestDialog onClose={endDeleting} onDeleteConfirm={onRefresh} profile={profile} />
      ) : null}
      {lock.error ? (
        <ShortModal onClose={lock.resetRequestState}>
          <View style={styles.error}>
            <NiceError error={lock.error} />
          </View>
        </ShortModal>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  error: { flex: 1, justifyContent: 'center' },
});
