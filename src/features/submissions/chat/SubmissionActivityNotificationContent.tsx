import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/texts/translations';
import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import type { SubmissionActivity } from '@/domain/submissions/submission';
import type { ChatAlign } from '@/features/messaging/chat/chatAlign';
import { ChatBubble } from '@/features/messaging/chat/ChatBubble';
import { FoldedChatText } from '@/features/messaging/chat/FoldedChatText';
import { useChatBubbleText } from '@/features/messaging/chat/useChatBubbleText';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

const LONG_TEXT = 300;

const HEADINGS: { readonly [notificationType: string]: TextKey | undefined } = {
  accepted: 'submissionAccepted',
  canceled: 'submissionCanceled',
  received: 'submissionReceived',
  rejected: 'submissionNotAccepted',
};

interface SubmissionActivityNotificationContentProps {
  readonly item: SubmissionActivity;
  readonly maxWidth: number;
  readonly initialShowAll?: boolean;
  readonly align?: ChatAlign;
  readonly valign?: 'top' | 'bottom';
  readonly extraTopContent?: ReactNode;
  readonly colors: ThemeColors;
}

/** A letter about the submission: that it was received, taken, declined or paid back. */
export function SubmissionActivityNotificationContent(props: SubmissionActivityNotificationContentProps) {
  const { item, maxWidth, initialShowAll = false, align = 'left', valign, extraTopContent, colors } = props;
  const kind = item.type === 'sent_notification' ? item.data?.notificationType : null;
  const heading = getHeading(item.type, kind);
  const text = getActivityItemText(item) ?? '';
  const { textContent } = useChatBubbleText({ isSelf: false, text, colors });
  const mayBeFolded = kind === 'received' || kind === 'accepted';

  return (
    <ChatBubble align={align} colors={colors} isSelf={false} maxWidth={maxWidth} valign={valign}>
      {extraTopContent}
      {heading ? (
        <Text color={colors.fg} lineHeight={1.3} size={16} style={styles.heading} weight={600}>
          {t(heading)}
        </Text>
      ) : null}
      <FoldedChatText
        colors={colors}
        initialShowAll={initialShowAll}
        isLong={mayBeFolded && text.length > LONG_TEXT}
        isSelf={false}
      >
        {textContent}
      </FoldedChatText>
      <View style={styles.end} />
    </ChatBubble>
  );
}

function getHeading(type: SubmissionActivity['type'], kind: string | null | undefined): TextKey | undefined {
  if (type === 'refunded_submission') return 'submissionRefunded';
  return kind && Object.hasOwn(HEADINGS, kind) ? HEADINGS[kind] : undefined;
}

const styles = StyleSheet.create({ heading: { paddingBottom: 8 }, end: { height: 10 } });
