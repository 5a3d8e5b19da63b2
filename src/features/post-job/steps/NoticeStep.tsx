import { StyleSheet, View } from 'react-native';

import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';

import { postJobFormWords } from '../postJobFormWords';

interface NoticeStepProps {
  readonly emoji: string;
  readonly title: string;
  readonly text: string;
  readonly onContinue: () => void;
}

/** Something to know before going on. */
export function NoticeStep({ emoji, title, text, onContinue }: NoticeStepProps) {
  return (
    <StartStepLayout buttons={<ContinueButton label={postJobFormWords.gotIt} onPress={onContinue} />}>
      <View style={styles.content}>
        <Text aria-hidden center size={60}>
          {emoji}
        </Text>
        <StartStepHeading title={title} />
        <Text center lineHeight={1.4} size={16}>
          {text}
        </Text>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { gap: 20 } });
