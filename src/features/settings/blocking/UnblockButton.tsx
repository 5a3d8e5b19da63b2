import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { showSupportAlert } from '@/ui/help/showSupportAlert';
import { useTheme } from '@/ui/theme/themes';

interface UnblockButtonProps {
  /** Of whom or what is blocked. */
  readonly name: string;
  readonly unblock: (apiClient: ApiClient) => Promise<void>;
  readonly doneText: string;
  /** What the member would write to support about. */
  readonly subject: string;
  readonly onUnblocked: () => void;
}

/** Takes one block back, and says so from then on. */
export function UnblockButton({ name, unblock, doneText, subject, onUnblocked }: UnblockButtonProps) {
  const apiClient = useApiClient();
  const router = useRouter();
  const { theme } = useTheme();
  const [state, setState] = useState<'blocked' | 'busy' | 'done'>('blocked');

  async function press() {
    setState('busy');
    if (!(await showConfirmDialog({ theme }))) {
      setState('blocked');
      return;
    }
    try {
      await unblock(apiClient);
      setState('done');
      onUnblocked();
      showActionFeedback({ type: 'info', message: doneText });
    } catch (error) {
      setState('blocked');
      reportError(error);
      void showSupportAlert({ router, subject, path: '', theme });
    }
  }

  const isDone = state === 'done';
  return (
    <View style={styles.button}>
      <SimpleButton
        accessibilityLabel={isDone ? undefined : t('unblockName', { name })}
        disabled={state !== 'blocked'}
        height={36}
        onPress={() => void press()}
        style="outline"
        textSize={14}
      >
        {t(isDone ? 'unblocked' : 'unblock')}
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({ button: { width: 110 } });
