import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import { ChatBubbleText } from '@/features/messaging/chat/ChatBubbleText';
import { ChatListItem } from '@/features/messaging/chat/ChatListItem';
import type { ThemeColors } from '@/ui/theme/palette';

import { PelgraMessageContent } from './PelgraMessageContent';
import { SubmissionActivityNotificationContent } from './SubmissionActivityNotificationContent';
import type { SubmissionActivityItem } from './submissionChatItem';

interface SubmissionMessageFromOtherProps {
  readonly item: SubmissionActivityItem;
  readonly isViewerAdmin: boolean;
  readonly showTimestamp: boolean;
  readonly maxWidth: number;
  readonly colors: ThemeColors;
  readonly onShowMenu: (item: SubmissionActivityItem) => void;
}

/** What the publisher wrote, or the service in its name. */
export function SubmissionMessageFromOther(props: SubmissionMessageFromOtherProps) {
  const { item, isViewerAdmin, showTimestamp, maxWidth, colors, onShowMenu } = props;
  const isMessage = item.type === 'add_message';

  return (
    <ChatListItem
      align="left"
      colors={colors}
      onSelect={isMessage ? () => onShowMenu(item) : undefined}
      repName={isViewerAdmin ? getWriterName(item) : null}
      showTimestamp={showTimestamp}
      timestamp={item.dateCreated}
    >
      {!isMessage ? (
        <SubmissionActivityNotificationContent colors={colors} item={item} maxWidth={maxWidth} />
      ) : item.data?.sender && isPelgraOrgProfile(item.data.sender) ? (
        <PelgraMessageContent colors={colors} item={item} maxWidth={maxWidth} />
      ) : (
        <ChatBubbleText
          align="left"
          allowEmbeds
          colors={colors}
          isSelf={false}
          maxWidth={maxWidth}
          message={getActivityItemText(item) ?? ''}
        />
      )}
    </ChatListItem>
  );
}

/** Who wrote a message in somebody else's name. */
function getWriterName(item: SubmissionActivityItem): string | null {
  if (item.type !== 'add_message' || !item.profile || item.profile.id === item.data?.sender?.id) return null;
  return item.profile.fullName;
}
