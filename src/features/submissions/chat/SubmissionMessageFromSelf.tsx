import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import { ChatBubbleText } from '@/features/messaging/chat/ChatBubbleText';
import { ChatListItem } from '@/features/messaging/chat/ChatListItem';
import { Text } from '@/ui/theme/Text';

import type { SubmissionActivityItem } from './submissionChatItem';
import type { SubmissionMessageProps } from './SubmissionMessageFromOther';

interface SubmissionMessageFromSelfProps extends SubmissionMessageProps {
  readonly repName: string | null;
  readonly onRetrySend: (item: SubmissionActivityItem) => void;
}

/** What the submitter wrote; paler until the service has it. */
export function SubmissionMessageFromSelf(props: SubmissionMessageFromSelfProps) {
  const { item, showTimestamp, maxWidth, colors, repName, onShowMenu, onRetrySend } = props;
  const message = getActivityItemText(item);

  return (
    <>
      <View style={item.id < 0 && styles.pending}>
        <ChatListItem
          align="right"
          colors={colors}
          onSelect={() => onShowMenu(item)}
          repName={repName}
          showTimestamp={showTimestamp}
          timestamp={item.dateCreated}
        >
          {message ? (
            <ChatBubbleText
              align="right"
              allowEmbeds
              colors={colors}
              isSelf
              maxWidth={maxWidth}
              message={message}
            />
          ) : null}
        </ChatListItem>
      </View>
      {item.sendError ? (
        <Pressable
          accessibilityRole="button"
          hitSlop={10}
          onPress={() => onRetrySend(item)}
          style={styles.retry}
        >
          <Text align="right" color={colors.inputError} size={12} weight={600}>
            {t('problemSendingRetry')}
          </Text>
        </Pressable>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  pending: { opacity: 0.5 },
  retry: { alignSelf: 'flex-end', width: 260, paddingBottom: 12 },
});
