import { isLoggedIn, type Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { ActionSheetItem, ActionSheetModal, ActionSheetSeparator } from '@/ui/dialogs/ActionSheetModal';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { UnblockIcon } from '@/ui/icons/UnblockIcon';

import { ProfileReviewItems } from './ProfileReviewItems';
import { ProfileStaffItems } from './ProfileStaffItems';

interface ProfileMoreMenuModalProps {
  /** The viewer's. */
  readonly session: Session;
  readonly profile: Profile;
  readonly detail: ProfileDetail | null;
  readonly onShare: () => void;
  readonly onReport: () => void;
  readonly onUpdateBlocking: () => void;
  /** Called after staff changed the profile. */
  readonly onRefresh: () => void;
  readonly onClose: () => void;
}

/** Everything else that can be done about a profile. */
export function ProfileMoreMenuModal(props: ProfileMoreMenuModalProps) {
  const { session, profile, detail, onShare, onReport, onUpdateBlocking, onRefresh, onClose } = props;
  return (
    <ActionSheetModal onClose={onClose} title={profile.fullName}>
      {profile.blockStatus ? null : (
        <ActionSheetItem icon={ShareOutlineIcon} onSelect={onShare}>
          {t('share')}
        </ActionSheetItem>
      )}
      <ActionSheetItem icon={FlagOutlineIcon} onSelect={onReport}>
        {t('report')}
      </ActionSheetItem>
      {profile.blockStatus === 'blockedByViewer' ? (
        <ActionSheetItem icon={UnblockIcon} onSelect={onUpdateBlocking}>
          {t('unblockProfile')}
        </ActionSheetItem>
      ) : isLoggedIn(session) ? (
        <ActionSheetItem icon={BlockIcon} onSelect={onUpdateBlocking}>
          {t('blockProfile')}
        </ActionSheetItem>
      ) : null}
      {isStaffAdmin(session) ? (
        <>
          <ActionSheetSeparator />
          <ProfileStaffItems detail={detail} profile={profile} session={session} />
          <ProfileReviewItems onClose={onClose} onRefresh={onRefresh} profile={profile} />
        </>
      ) : null}
    </ActionSheetModal>
  );
}
