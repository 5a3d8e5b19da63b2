import { t } from '@/core/texts/translations';
import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import { copyText } from '@/platform/clipboard';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { CopyIcon } from '@/ui/icons/CopyIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';

import type { SubmissionActivityItem } from './submissionChatItem';

interface ItemActionModalProps {
  readonly item: SubmissionActivityItem;
  readonly onClose: () => void;
  readonly onReport: () => void;
}

/** What a member can do with a message. */
export function ItemActionModal({ item, onClose, onReport }: ItemActionModalProps) {
  const text = getActivityItemText(item);

  const copy = async () => {
    const name = getAuthorName(item);
    const isCopied = await copyText(name ? `${name}: ${text}` : (text ?? ''));
    if (isCopied) showActionFeedback({ type: 'info', message: t('copied') });
  };

  return (
    <ActionSheetModal onClose={onClose}>
      {text ? (
        <ActionSheetItem icon={CopyIcon} onSelect={() => void copy()}>
          {t('copy')}
        </ActionSheetItem>
      ) : null}
      {item.id > 0 ? (
        <ActionSheetItem icon={FlagOutlineIcon} onSelect={onReport}>
          {t('report')}
        </ActionSheetItem>
      ) : null}
    </ActionSheetModal>
  );
}

function getAuthorName(item: SubmissionActivityItem): string | undefined {
  if (item.type === 'add_message') return item.data?.sender?.fullName;
  return item.type === 'sent_notification' ? item.profile?.fullName : undefined;
}
