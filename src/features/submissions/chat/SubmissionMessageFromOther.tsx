import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import { ChatBubble } from '@/features/messaging/chat/ChatBubble';
import { ChatBubbleText } from '@/features/messaging/chat/ChatBubbleText';
import { ChatListItem } from '@/features/messaging/chat/ChatListItem';
import { useChatBubbleText } from '@/features/messaging/chat/useChatBubbleText';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { SubmissionActivityNotificationContent } from './SubmissionActivityNotificationContent';
import type { SubmissionActivityItem } from './submissionChatItem';

export interface SubmissionMessageProps {
  readonly item: SubmissionActivityItem;
  readonly showTimestamp: boolean;
  readonly maxWidth: number;
  readonly colors: ThemeColors;
  readonly onShowMenu: (item: SubmissionActivityItem) => void;
}

interface SubmissionMessageFromOtherProps extends SubmissionMessageProps {
  readonly isViewerAdmin: boolean;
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

interface PelgraMessageContentProps {
  readonly item: SubmissionActivityItem;
  readonly maxWidth: number;
  readonly colors: ThemeColors;
}

/** A message of the people behind the service. */
export function PelgraMessageContent({ item, maxWidth, colors }: PelgraMessageContentProps) {
  const text = getActivityItemText(item) ?? '';
  const { textContent } = useChatBubbleText({ isSelf: false, text, colors });
  return (
    <ChatBubble align="left" bg={colors.pelgraMessage} colors={colors} isSelf={false} maxWidth={maxWidth}>
      <View style={styles.header}>
        <View style={[styles.badge, { backgroundColor: colors.invertedBg }]}>
          <PelgraBurst height={32} width={22} />
        </View>
        <Text color={colors.fg} size={15} weight={600}>
          {t('fromPelgraTeam')}
        </Text>
      </View>
      {textContent}
    </ChatBubble>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingBottom: 10 },
  badge: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
