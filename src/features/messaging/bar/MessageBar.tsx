import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { getUnsentText, useUnsentText } from '@/core/storage/unsent';
import { t } from '@/core/texts/translations';
import type { AttachmentUpload } from '@/domain/messages/attachmentUploads';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { EmojiBar } from '@/features/rich-text/emoji/EmojiBar';
import { keepFocus } from '@/platform/keepFocus';
import { onKeyboard } from '@/platform/keyboard';
import { useAppInsets } from '@/platform/safeArea';
import { useLateFocus } from '@/ui/controls/useLateFocus';
import { useAttachmentUploader } from '@/ui/media/useAttachmentUploader';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { AttachButton } from './AttachButton';
import { AttachmentChips, CHIPS_HEIGHT } from './AttachmentChips';
import { MessageInput } from './MessageInput';
import { SendButton } from './SendButton';
import { useSendMessage } from './useSendMessage';

interface MessageBarProps {
  /** In whose name the member writes. */
  readonly profile: Profile;
  /** The unsent text is kept under it. */
  readonly conversationKey: string;
  readonly messagesReady: boolean;
  /** Where there is no unsent text. */
  readonly initialMessageText?: string | null;
  readonly showNameInPlaceholder?: boolean;
  readonly autoFocus?: boolean;
  readonly allowAttachments?: boolean;
  readonly showEmojiBar?: boolean;
  readonly editable?: boolean;
  /** Takes the text as it was typed. A failure gives it back to the member. */
  readonly onSend: (text: string, uploads: readonly AttachmentUpload[]) => unknown;
}

/** Where a member writes a message. */
export function MessageBar(props: MessageBarProps) {
  // What is being sent, and its files, belong to one conversation.
  return <ConversationMessageBar key={props.conversationKey} {...props} />;
}

function ConversationMessageBar(props: MessageBarProps) {
  const { profile, conversationKey, messagesReady, initialMessageText, showNameInPlaceholder } = props;
  const { autoFocus = false, allowAttachments, showEmojiBar, editable = true, onSend } = props;
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const unsent = getUnsentText(conversationKey);
  const isBlank = useUnsentText(unsent, (text) => text.trim() === '');
  const inputRef = useRef<TextInput>(null);
  const [isWriting, setIsWriting] = useState(false);
  const { attachmentItems, ...uploader } = useAttachmentUploader(`${conversationKey}/files`);
  const { isSending, send } = useSendMessage({
    conversationKey,
    unsent,
    isOpen: editable,
    uploader,
    onSend,
  });

  useEffect(() => {
    const { get, set } = getUnsentText(conversationKey);
    if (initialMessageText && !get()) set(initialMessageText);
  }, [conversationKey, initialMessageText]);

  useLateFocus(inputRef, messagesReady && autoFocus && editable); // a phone gives a closed input no focus

  // The keyboard also goes by the back button, which leaves the focus where it is.
  useEffect(
    () => onKeyboard((height) => setIsWriting(height > 0 && Boolean(inputRef.current?.isFocused()))),
    [],
  );

  const hasContent = !isBlank || attachmentItems.length > 0;
  // What is sent can be told from what was there only once that is known.
  const canSend = hasContent && messagesReady && editable;
  const name = getCleanName(profile.fullName, profile.defaultSpecialtyName);
  const hasEmojis = isWriting && editable && showEmojiBar;
  const spaceBelow = showEmojiBar ? 2 : 10;

  return (
    <View
      style={[styles.bar, { paddingBottom: isWriting ? spaceBelow : bottom, backgroundColor: colors.bg }]}
    >
      <View style={styles.row}>
        <View style={styles.slot}>
          {allowAttachments ? (
            <AttachButton
              disabled={!editable || isSending}
              isSending={isSending}
              onSelect={(files) => void uploader.onAddAttachments(files)}
            />
          ) : (
            <CircleHeadshot hideRing profile={profile} size={48} />
          )}
        </View>
        <View style={styles.inputArea}>
          <MessageInput
            editable={editable}
            onBlur={() => setIsWriting(false)}
            onFocus={() => setIsWriting(true)}
            placeholder={showNameInPlaceholder ? t('messageAsName', { name }) : t('message')}
            ref={inputRef}
            spaceAbove={attachmentItems.length > 0 ? CHIPS_HEIGHT : 0}
            unsent={unsent}
          />
          {attachmentItems.length > 0 ? (
            <AttachmentChips items={attachmentItems} onRemove={uploader.onRemoveAttachmentItem} />
          ) : null}
          {canSend ? <SendButton onPress={() => void send()} /> : null}
        </View>
      </View>
      {hasEmojis ? (
        <SlideIn amount={5} direction="up">
          <View {...keepFocus}>
            <EmojiBar onSelect={(emoji) => unsent.set(unsent.get() + emoji)} />
          </View>
        </SlideIn>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { maxHeight: '100%' }, // a long text scrolls where the keyboard leaves it little room
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 15 },
  slot: { width: 48, height: 50, marginLeft: -6, alignItems: 'center', justifyContent: 'center' }, // its button is smaller
  inputArea: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end', marginBottom: 10 },
});
