import { StyleSheet, View } from 'react-native';

import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface NextStepProps {
  readonly headline: string;
  readonly body: string;
  readonly button: string;
  readonly onPress: () => void;
}

/** Something else to do while the publisher decides. */
export function NextStep({ headline, body, button, onPress }: NextStepProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.step}>
      <Text center lineHeight={1.2} size={36} weight={600}>
        {headline}
      </Text>
      <Text center color={colors.mutedText} lineHeight={1.4} size={16} style={styles.body}>
        {body}
      </Text>
      <View style={styles.button}>
        <SimpleButton onPress={onPress} style="primary" textWeight={600}>
          {button}
        </SimpleButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: {
    alignSelf: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: 450,
    paddingTop: 40,
    paddingHorizontal: 15,
    paddingBottom: 80,
  },
  body: { marginTop: 10, marginBottom: 30 },
  button: { width: '100%', maxWidth: 320 },
});
