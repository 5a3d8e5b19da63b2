import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';

const ACTION_MS = 1500;

export function Dialogs() {
  const { theme, colors } = useTheme();
  const [answer, setAnswer] = useState('');

  const dialogs: Record<string, () => Promise<unknown>> = {
    'Tell something': () =>
      showAlertDialog({
        theme,
        title: 'Call closed',
        message: 'This magazine takes no more work this month.',
      }),
    'Offer two ways': () =>
      showAlertDialog({
        theme,
        title: 'Your work was not sent',
        message: 'The service did not answer. Try again, or write to us.',
        buttonLabel: 'Try again',
        secondaryButtonLabel: 'Dismiss',
      }),
    'Offer long labels': () =>
      showAlertDialog({
        theme,
        title: 'Something went wrong',
        message: 'We were told about it.',
        buttonLabel: 'Contact Support',
        secondaryButtonLabel: 'Dismiss',
      }),
    'Show a failure': () =>
      showAlertDialog({
        theme,
        title: null,
        message: <NiceError colors={colors} error={new Error('No network')} />,
      }),
    'Ask with no words of its own': () => showConfirmDialog({ theme }),
    'Ask before deleting': () =>
      showConfirmDialog({
        theme,
        title: 'Delete this photo?',
        message: 'It also disappears from the portfolios of everybody in the team.',
        confirmLabel: 'Delete',
        confirmColor: colors.destructiveFg,
        onConfirm: () => new Promise((done) => setTimeout(done, ACTION_MS)),
      }),
    'Ask twice': async () => {
      const answers = await Promise.all([
        showConfirmDialog({ theme, title: 'First question' }),
        showConfirmDialog({ theme, title: 'Second question' }),
      ]);
      return answers.join(', ');
    },
  };

  return (
    <Example name="dialogs">
      <View style={styles.column}>
        {Object.entries(dialogs).map(([label, open]) => (
          <SimpleButton
            key={label}
            onPress={() => void open().then((value) => setAnswer(String(value)))}
            style="outline"
          >
            {label}
          </SimpleButton>
        ))}
        <Text accessibilityLiveRegion="polite" center>{`Answer: ${answer}`}</Text>
      </View>
    </Example>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 } });
