import { useState } from 'react';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Conversation } from '@/domain/messages/conversation';
import type { Profile } from '@/domain/profile/profile';
import { getProfileContentShareInfo } from '@/domain/profile/profileSharing';
import { ProfileMoreMenuModal } from '@/features/profile/menu/ProfileMoreMenuModal';
import { ContentBlockModal } from '@/features/safety/block/ContentBlockModal';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { IconButton } from '@/ui/controls/IconButton';
import { MoreIcon } from '@/ui/icons/MoreIcon';

interface OtherProfileMenuProps {
  readonly otherProfile: Profile;
  readonly conversation: Conversation;
  readonly onRefresh: () => void;
}

/** What can be done about somebody whom one talks to. A report is about the conversation. */
export function OtherProfileMenu({ otherProfile, conversation, onRefresh }: OtherProfileMenuProps) {
  const viewerSession = useLoggedInSession();
  const [open, setOpen] = useState<'menu' | 'share' | 'block' | null>(null);
  const close = () => setOpen(null);
  const [reportModal, toggleReport] = useReportContentModal({
    content: { type: 'conversation', context: conversation },
  });
  return (
    <>
      <IconButton icon={MoreIcon} label={t('more')} onPress={() => setOpen('menu')} size={24} />
      {open === 'menu' ? (
        <ProfileMoreMenuModal
          detail={otherProfile.detail ?? null}
          onClose={() => setOpen((now) => (now === 'menu' ? null : now))}
          onRefresh={onRefresh}
          onReport={toggleReport}
          onShare={() => setOpen('share')}
          onUpdateBlocking={() => setOpen('block')}
          profile={otherProfile}
          session={viewerSession}
        />
      ) : null}
      {open === 'share' ? (
        <ContentShareModal {...getProfileContentShareInfo(otherProfile)} onClose={close} />
      ) : null}
      {open === 'block' ? (
        <ContentBlockModal content={{ type: 'profile', profile: otherProfile, onRefresh }} onClose={close} />
      ) : null}
      {reportModal}
    </>
  );
}
