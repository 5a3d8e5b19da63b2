import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { t, type TextKey } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { ProfileRep } from '@/domain/profile/profile';
import { useRouter } from '@/navigation/router';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useAction } from '@/ui/dialogs/useAction';
import { useTheme } from '@/ui/theme/themes';

import { addOwner, removeOwner, removeRep, type TeamEntry } from './teamApi';

interface TeamAction {
  readonly send: (apiClient: ApiClient, rep: TeamEntry) => Promise<void>;
  readonly title: TextKey;
  readonly prompt: 'addOwnerPrompt' | 'removeTeamMemberPrompt' | 'removeOwnerPrompt';
  readonly confirm: TextKey;
  readonly isDestructive: boolean;
}

const ACTIONS = {
  setOwner: {
    send: addOwner,
    title: 'owner',
    prompt: 'addOwnerPrompt',
    confirm: 'addOwner',
    isDestructive: false,
  },
  removeRep: {
    send: removeRep,
    title: 'removeTeamMember',
    prompt: 'removeTeamMemberPrompt',
    confirm: 'removeTeamMember',
    isDestructive: true,
  },
  removeOwner: {
    send: removeOwner,
    title: 'removeOwner',
    prompt: 'removeOwnerPrompt',
    confirm: 'removeOwner',
    isDestructive: true,
  },
} as const satisfies Record<string, TeamAction>;
export type TeamActionName = keyof typeof ACTIONS;

interface TeamActionOptions {
  /** The organisation's. */
  readonly orgSlug: string;
  readonly onDone: () => void;
}

/** What is asked before it is done to somebody of a team. */
export function useTeamActions({ orgSlug, onDone }: TeamActionOptions) {
  const apiClient = useApiClient();
  const viewer = useLoggedInSession();
  const { refreshSession } = useSessionContext();
  const router = useRouter();
  const { colors } = useTheme();
  const [isBusy, run] = useAction(t('somethingWentWrongMessage'));

  const act = async (name: TeamActionName, { id: repId, repProfile }: ProfileRep) => {
    const { send, title, prompt, confirm, isDestructive } = ACTIONS[name];
    const isSure = await showConfirmDialog({
      title: t(title),
      message: t(prompt, { memberName: repProfile.fullName }),
      confirmLabel: t(confirm),
      confirmColor: isDestructive ? colors.destructiveFg : undefined,
    });
    if (!isSure) return;
    const isDone = await run(() => send(apiClient, { repId, orgSlug }));
    const isLeaving = name === 'removeRep' && repProfile.id === viewer.profile.id && !isStaffAdmin(viewer);
    if (!isDone || !isLeaving) return onDone();
    // Nothing of the organisation is there to go back to.
    if (router.isFocused()) router.navigate({ routeName: 'menu' });
    void refreshSession();
  };
  return { isBusy, act };
}
