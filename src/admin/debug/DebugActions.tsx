import type { ReactNode } from 'react';

import { restartApp } from '@/core/start/restartApp';
import { clearSavedAppState } from '@/core/storage/savedAppState';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { clearImageCache } from '@/platform/images';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';

import { DebugMenuEntry } from './DebugMenuEntry';

const createError = () => new Error('Fatal error test');

/** Fresh starts of all kinds, and failures to see what becomes of them. */
export function DebugActions({ clearCookies }: { readonly clearCookies: () => Promise<void> }) {
  const run = (act: () => Promise<unknown>) => () => void act().catch(reportError);

  async function askForCookies() {
    const question = {
      title: t('clearAllCookies'),
      message: t('clearAllCookiesDesc'),
      theme: 'light',
    } as const;
    if (await showConfirmDialog(question)) await clearCookies();
  }

  return (
    <>
      <DebugMenuEntry
        label={t('clearImageCache')}
        onPress={run(async () => {
          await clearImageCache();
          await restartApp();
        })}
      />
      <DebugMenuEntry label={t('clearAllCookies')} onPress={run(askForCookies)} />
      <DebugMenuEntry
        label={t('clearSavedAppState')}
        onPress={run(async () => {
          await clearSavedAppState();
          await restartApp();
        })}
      />
      <DebugMenuEntry
        label={t('triggerFatalError')}
        // A screen fails alone. Only what stands above the screens takes the whole app with it.
        onPress={() => void showAlertDialog({ message: <Failure error={createError()} /> })}
      />
      <DebugMenuEntry
        label={t('reportTestError')}
        onPress={() => reportError(createError(), { extra: { foo: 'bar', baz: [1, 2, 3] } })}
      />
      <DebugMenuEntry label={t('restartApp')} onPress={run(restartApp)} />
    </>
  );
}

function Failure({ error }: { readonly error: Error }): ReactNode {
  throw error;
}
