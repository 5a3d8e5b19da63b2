import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** One character each: a few of them alone are shown large. */
const EMOJIS = ['❤', '🔥', '🙌', '😍', '👏', '🙏', '🥰', '🤩', '🤯', '😮', '💕', '✨'];

interface EmojiBarProps {
  readonly onSelect: (emoji: string) => void;
}

/** Quick reactions to put into the text that is being written. */
export function EmojiBar({ onSelect }: EmojiBarProps) {
  const { colors } = useTheme();
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      horizontal
      keyboardDismissMode="none"
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, { backgroundColor: colors.bg }]}
    >
      {EMOJIS.map((emoji) => (
        <EmojiReaction emoji={emoji} key={emoji} onSelect={onSelect} />
      ))}
    </ScrollView>
  );
}

function EmojiReaction({ emoji, onSelect }: EmojiBarProps & { readonly emoji: string }) {
  return (
    <Pressable
      accessibilityLabel={emoji}
      accessibilityRole="button"
      onPress={() => onSelect(emoji)}
      style={({ pressed }) => [styles.emoji, pressed && styles.pressed]}
    >
      <Text size={20}>{emoji}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  content: { flexGrow: 1, paddingHorizontal: 10, justifyContent: 'space-between' },
  emoji: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
