import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { change } from '@/core/requests/changes';
import { sendOrRefresh } from '@/core/requests/refusals';
import { getProfileThing } from '@/core/session/profileThing';
import type { ProfileSlug } from '@/domain/profile/profile';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

export type RunProfileAction = (
  send: (apiClient: ApiClient) => Promise<unknown>,
  doneMessage: string,
) => Promise<void>;

/** Runs what staff do with a profile: afterwards the profile loads again, and a toast tells of it. */
export function useProfileAction(
  { slug }: ProfileSlug,
  onRefresh: (() => unknown) | undefined,
): RunProfileAction {
  const apiClient = useApiClient();
  const { colors, theme } = useTheme();
  return async (send, doneMessage) => {
    try {
      await sendOrRefresh(() => change(`${getProfileThing(slug)}/action`, () => send(apiClient)), onRefresh);
    } catch (error) {
      await showAlertDialog({ theme, message: <NiceError colors={colors} error={error} /> });
      return;
    }
    onRefresh?.();
    showActionFeedback({ type: 'info', message: doneMessage });
  };
}
