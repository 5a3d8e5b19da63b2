import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getTransparentColor, lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { PassingNotice } from './PassingNotice';

interface ActionFeedbackItemProps {
  readonly id: string;
  readonly color: string;
  readonly bg: string;
  readonly message: ReactNode;
  /** How long it stays, in milliseconds. */
  readonly duration: number;
  readonly onRemove: (id: string) => void;
  readonly onUndo?: (id: string) => unknown;
}

/** A short message about what the member just did. */
export function ActionFeedbackItem(props: ActionFeedbackItemProps) {
  const { id, color, bg, message, duration, onRemove, onUndo } = props;
  const [isUndone, setIsUndone] = useState(false);
  return (
    <PassingNotice
      duration={duration}
      onRemove={() => onRemove(id)}
      style={[styles.toast, { backgroundColor: bg }]}
    >
      {(hide) => (
        <View style={styles.content}>
          {typeof message === 'string' ? (
            <Text color={color} lineHeight={1.3} size={14} style={styles.message} weight={500}>
              {message}
            </Text>
          ) : (
            message
          )}
          {onUndo ? (
            <Pressable
              accessibilityRole="button"
              disabled={isUndone} // the toast takes a moment to leave
              hitSlop={14}
              onPress={() => {
                setIsUndone(true);
                hide();
                void onUndo(id);
              }}
              style={styles.undo}
            >
              <Text color={color} size={14} textDecoration="underline" weight={600}>
                {t('undo')}
              </Text>
            </Pressable>
          ) : null}
        </View>
      )}
    </PassingNotice>
  );
}

const styles = StyleSheet.create({
  toast: {
    maxWidth: 400,
    minHeight: 48,
    padding: 12,
    borderRadius: 28,
    justifyContent: 'center',
    boxShadow: [
      { offsetX: 0, offsetY: 15, blurRadius: 15, color: getTransparentColor(lightColors.invertedBg, 26) },
    ],
  },
  content: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 6 },
  message: { flexShrink: 1 },
  undo: { marginLeft: 10 },
});
