import { StyleSheet, View } from 'react-native';

import { SimpleButton } from '@/ui/controls/SimpleButton';
import { type ActionFeedback, showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { Example } from './Example';

const TOASTS: Readonly<Record<string, ActionFeedback>> = {
  'Say that it is done': { type: 'info', message: 'Changes saved' },
  'Offer to undo': {
    type: 'info',
    message: 'Submission archived',
    duration: 5000,
    undo: () => showActionFeedback({ type: 'info', message: 'Submission back in the inbox' }),
  },
  'Tell of a failure at length': {
    type: 'error',
    message: 'The newsletter was not sent: the service did not answer in time, please try again in a minute',
    undo: () => {},
  },
};

export function Toasts() {
  return (
    <Example name="toasts">
      <View style={styles.column}>
        {Object.entries(TOASTS).map(([label, toast]) => (
          <SimpleButton key={label} onPress={() => showActionFeedback(toast)} style="outline">
            {label}
          </SimpleButton>
        ))}
      </View>
    </Example>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 } });
