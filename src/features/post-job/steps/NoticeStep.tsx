import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';

interface NoticeStepProps {
  readonly emoji: string;
  readonly emojiSize?: number;
  readonly title: string;
  readonly text: string;
  readonly buttons: ReactNode;
  /** What else one can do about it. */
  readonly children?: ReactNode;
}

/** Something to know before going on. */
export function NoticeStep(props: NoticeStepProps) {
  const { emoji, emojiSize = 60, title, text, buttons, children } = props;
  return (
    <StartStepLayout buttons={buttons}>
      <View style={styles.content}>
        <Text aria-hidden center size={emojiSize}>
          {emoji}
        </Text>
        <StartStepHeading title={title} />
        <Text center lineHeight={1.4} size={16}>
          {text}
        </Text>
        {children}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { gap: 20 } });
