import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { isUnauthorizedError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import type { Message } from '@/domain/messages/conversation';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { AttachmentPreview } from '@/features/attachments/AttachmentPreview';
import type { Attachment } from '@/ui/media/attachments';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { ChatBubbleText } from '../chat/ChatBubbleText';
import { ChatListItem } from '../chat/ChatListItem';

/** Messages that follow each other faster share one time. */
const SHARED_TIME_MS = 60_000;

interface ChatListMessageItemProps {
  /** In whose name the member talks. */
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null;
  readonly message: Message;
  /** The newer one, if a message follows. */
  readonly nextMessage: Message | null;
  readonly maxWidth: number;
  readonly colors: ThemeColors;
  readonly onViewAttachment: (message: Message, attachment: Attachment) => void;
  readonly onShowMenu: (message: Message) => void;
  readonly onRetrySend: (message: Message) => void;
}

/** A message with its files; paler until the service has it. */
export const ChatListMessageItem = memo(function ChatListMessageItem(props: ChatListMessageItemProps) {
  const { profile, profileDetail, message, nextMessage, maxWidth, colors, onShowMenu } = props;
  const isSelf = message.profileId === profile.id;
  const align = isSelf ? 'right' : 'left';
  const isPending = message.id < 0;
  const text = message.body.trim();
  const rep = isSelf && message.repId ? profileDetail?.reps?.find(({ id }) => id === message.repId) : null;

  return (
    <>
      <View style={isPending && styles.pending}>
        <ChatListItem
          align={align}
          colors={colors}
          repName={rep?.repProfile.fullName}
          showTimestamp={!nextMessage || !isSharedTime(message, nextMessage)}
          timestamp={message.dateCreated}
        >
          {message.attachments?.length ? <Attachments {...props} align={align} /> : null}
          {text || isPending ? (
            <ChatBubbleText
              align={align}
              allowEmbeds
              colors={colors}
              isSelf={isSelf}
              maxWidth={maxWidth}
              message={text || '...'}
              onSelect={() => onShowMenu(message)}
            />
          ) : null}
        </ChatListItem>
      </View>
      {message.sendError ? <SendFailure {...props} error={message.sendError} /> : null}
    </>
  );
});

function isSharedTime(message: Message, next: Message): boolean {
  return (
    next.profileId === message.profileId &&
    (next.repId ?? null) === (message.repId ?? null) &&
    next.dateCreated - message.dateCreated < SHARED_TIME_MS
  );
}

/** Width and height of each tile, by how many there are. */
const TILE_SIZES = [
  [170, 220],
  [150, 194],
  [100, 130],
  [80, 104],
] as const;

function Attachments({
  message,
  align,
  onViewAttachment,
}: ChatListMessageItemProps & { readonly align: 'left' | 'right' }) {
  const attachments = message.attachments ?? [];
  const [width, height] = TILE_SIZES[Math.min(attachments.length, TILE_SIZES.length) - 1]!;
  return (
    <View style={[styles.attachments, { justifyContent: align === 'right' ? 'flex-end' : 'flex-start' }]}>
      {attachments.map((attachment) => (
        <Pressable
          accessibilityLabel={attachment.filename}
          accessibilityRole="button"
          key={attachment.id}
          onPress={() => onViewAttachment(message, attachment)}
        >
          <AttachmentPreview
            attachment={attachment}
            height={height}
            imageHeight={600}
            imageWidth={600}
            width={width}
          />
        </Pressable>
      ))}
    </View>
  );
}

function SendFailure({
  profile,
  message,
  colors,
  error,
  onRetrySend,
}: ChatListMessageItemProps & { readonly error: Error }) {
  const isBlocked =
    profile.profileType === 'organization' && isUnauthorizedError(error) && error.message.includes('blocked');
  const text = (
    <Text align="right" color={colors.inputError} size={12} weight={600}>
      {isBlocked ? t('thisMemberHasBlockedOrg', { orgName: profile.fullName }) : t('problemSendingRetry')}
    </Text>
  );
  return isBlocked ? (
    <View style={styles.failure}>{text}</View>
  ) : (
    <Pressable
      accessibilityRole="button"
      hitSlop={10}
      onPress={() => onRetrySend(message)}
      style={styles.failure}
    >
      {text}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pending: { opacity: 0.5 },
  attachments: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: 320, gap: 4, paddingBottom: 6 },
  failure: { alignSelf: 'flex-end', width: 260, paddingBottom: 12 },
});
