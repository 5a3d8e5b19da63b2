import { useApiClient } from '@/core/AppContext';
import { useAccountChange } from '@/core/session/accountChanges';
import type { LoggedInSession } from '@/core/session/session';
import type { OrganizationAccountType } from '@/core/vocabulary/enums';
import { updateRep } from '@/domain/profile/accountApi';
import type { ManagedRep } from '@/domain/profile/profile';
import { removeRepTitlePrefix } from '@/domain/specialties/specialties';

/** Saves what the member is within an organisation that they speak for. */
export function useRepTitleUpdate(session: LoggedInSession) {
  const apiClient = useApiClient();
  const changeAccount = useAccountChange(session);

  return async (rep: ManagedRep, value: string, accountType: OrganizationAccountType) => {
    const title = removeRepTitlePrefix(value, accountType);
    if (!title || title === rep.title) return;
    await changeAccount(async ({ detail }) => {
      await updateRep(apiClient, { repId: rep.id, values: { title } });
      const rename = (one: ManagedRep) => (one.id === rep.id ? { ...one, title } : one);
      return { detail: { managedReps: detail.managedReps?.map(rename) } };
    });
  };
}
