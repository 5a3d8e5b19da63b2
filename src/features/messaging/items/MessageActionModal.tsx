import { t } from '@/core/texts/translations';
import type { Message } from '@/domain/messages/conversation';
import type { Profile } from '@/domain/profile/profile';
import { copyText } from '@/platform/clipboard';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { CopyIcon } from '@/ui/icons/CopyIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';

interface MessageActionModalProps {
  readonly profile: Profile;
  readonly otherProfile: Profile;
  readonly message: Message;
  readonly onClose: () => void;
  readonly onReport: () => void;
}

/** What a member can do with a message. */
export function MessageActionModal(props: MessageActionModalProps) {
  const { profile, otherProfile, message, onClose, onReport } = props;
  const author = message.profileId === profile.id ? profile : otherProfile;
  const copy = async () => {
    const isCopied = await copyText(`${author.fullName}: ${message.body}`);
    if (isCopied) showActionFeedback({ type: 'info', message: t('messageCopied') });
  };

  return (
    <ActionSheetModal onClose={onClose}>
      <ActionSheetItem icon={CopyIcon} onSelect={() => void copy()}>
        {t('copy')}
      </ActionSheetItem>
      {message.id > 0 ? (
        <ActionSheetItem icon={FlagOutlineIcon} onSelect={onReport}>
          {t('report')}
        </ActionSheetItem>
      ) : null}
    </ActionSheetModal>
  );
}
