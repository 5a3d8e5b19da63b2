import { useState } from 'react';

import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { useRefocused } from '@/navigation/focus';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

/**
 * Gives the action that keeps the answer of a step and leads on; after a failure the member is told, and stays. Busy until
 * they come back.
 */
export function useStepSave(onContinue: () => void) {
  const [isSaving, setIsSaving] = useState(false);
  useRefocused(() => setIsSaving(false));

  async function save(
    send: () => Promise<unknown>,
    failureText: string | ((error: unknown) => string),
  ): Promise<boolean> {
    if (isSaving) return false;
    setIsSaving(true);
    try {
      await send();
    } catch (error) {
      setIsSaving(false);
      reportError(error);
      const message = typeof failureText === 'string' ? failureText : failureText(error);
      void showAlertDialog({ title: t('somethingWentWrong'), message });
      return false;
    }
    onContinue();
    return true;
  }
  return { isSaving, save };
}
