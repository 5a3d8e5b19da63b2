import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ChatAlign } from '@/features/messaging/chat/chatAlign';
import { ChatBubble } from '@/features/messaging/chat/ChatBubble';
import { ChatListItem } from '@/features/messaging/chat/ChatListItem';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useIsNarrow } from '@/ui/theme/useTextScale';

import { SubmissionTimeline } from '../card/SubmissionTimeline';
import { useSubmissionContext } from '../SubmissionContext';

interface SubmissionTimelineMessageProps {
  readonly item?: { readonly dateCreated?: number } | null;
  readonly align?: ChatAlign;
  readonly valign?: 'top' | 'bottom';
  readonly showTimestamp?: boolean;
  readonly colors: ThemeColors;
}

const WIDTH = 290;
/** What the chat and the bubble keep free at the sides. */
const SIDES = 112;

/** When the submission is decided on and comes out. */
export function SubmissionTimelineMessage(props: SubmissionTimelineMessageProps) {
  const { item, align = 'left', valign, showTimestamp = true, colors } = props;
  const { submission } = useSubmissionContext();
  const isNarrow = useIsNarrow();
  const windowWidth = useWindowDimensions().width;
  const [timestamp] = useState(() => item?.dateCreated ?? Date.now());
  return (
    <ChatListItem align={align} colors={colors} showTimestamp={showTimestamp} timestamp={timestamp}>
      <ChatBubble align={align} colors={colors} isSelf={false} maxWidth={400} valign={valign}>
        <Text color={colors.fg} size={15} style={styles.title} weight={600}>
          {t('timeline')}
        </Text>
        <View style={{ width: Math.min(WIDTH, windowWidth - SIDES) }}>
          <SubmissionTimeline isNarrow={isNarrow} submission={submission} />
        </View>
      </ChatBubble>
    </ChatListItem>
  );
}

const styles = StyleSheet.create({ title: { paddingBottom: 10 } });
