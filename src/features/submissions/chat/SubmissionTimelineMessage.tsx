import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ChatAlign } from '@/features/messaging/chat/chatAlign';
import { ChatBubble } from '@/features/messaging/chat/ChatBubble';
import { ChatListItem } from '@/features/messaging/chat/ChatListItem';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { SubmissionTimeline } from '../card/SubmissionTimeline';
import { useSubmissionContext } from '../SubmissionContext';

interface SubmissionTimelineMessageProps {
  readonly item?: { readonly dateCreated?: number } | null;
  readonly align?: ChatAlign;
  readonly valign?: 'top' | 'bottom';
  readonly showTimestamp?: boolean;
  readonly colors: ThemeColors;
}

/** When the submission is decided on and comes out. */
export function SubmissionTimelineMessage(props: SubmissionTimelineMessageProps) {
  const { item, align = 'left', valign, showTimestamp = true, colors } = props;
  const { submission } = useSubmissionContext();
  const [timestamp] = useState(() => item?.dateCreated ?? Date.now());
  return (
    <ChatListItem align={align} colors={colors} showTimestamp={showTimestamp} timestamp={timestamp}>
      <ChatBubble align={align} colors={colors} isSelf={false} maxWidth={400} valign={valign}>
        <Text color={colors.fg} size={15} style={styles.title} weight={600}>
          {t('timeline')}
        </Text>
        <View style={styles.timeline}>
          <SubmissionTimeline submission={submission} />
        </View>
      </ChatBubble>
    </ChatListItem>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: 10 },
  timeline: { width: 290, maxWidth: '100%' },
});
