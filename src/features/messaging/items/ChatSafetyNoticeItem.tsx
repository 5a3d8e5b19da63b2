import { ChatCard } from '../chat/ChatCard';
import { ChatSafetyNotice } from '../safety/ChatSafetyNotice';
import { SubmissionSafetyNoticeChatItem } from '../safety/SubmissionSafetyNoticeChatItem';

/** Stands before the first message. */
export function ChatSafetyNoticeItem({ isOtherPublication }: { readonly isOtherPublication: boolean }) {
  if (isOtherPublication) return <SubmissionSafetyNoticeChatItem />;
  return (
    <ChatCard>
      <ChatSafetyNotice baseTextSize={13} />
    </ChatCard>
  );
}
