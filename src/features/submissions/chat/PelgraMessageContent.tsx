import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import { ChatBubble } from '@/features/messaging/chat/ChatBubble';
import { useChatBubbleText } from '@/features/messaging/chat/useChatBubbleText';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import type { SubmissionActivityItem } from './submissionChatItem';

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
