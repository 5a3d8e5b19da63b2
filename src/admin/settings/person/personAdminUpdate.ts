import type { ApiClient } from '@/core/api/ApiClient';
import type { LoggedInSession } from '@/core/session/session';
import type { ProfileAdminInfo, ProfileDetail, ProfileSlug } from '@/domain/profile/profile';
import { updateProfileAdminInfo } from '@/domain/profile/staffProfileApi';

import { type AdminFormValues, getAdminFormValues, readAdminFormValues } from '../adminFormValues';

interface PersonAdminForm extends AdminFormValues, Pick<ProfileDetail, 'managedByParentName'> {}

export function getDefaultValues(session: LoggedInSession, adminInfo: ProfileAdminInfo): PersonAdminForm {
  const { managedByParentName } = session.detail;
  return { ...getAdminFormValues(session, adminInfo), managedByParentName };
}

export async function combinedUpdate(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: Partial<PersonAdminForm> },
): Promise<void> {
  await updateProfileAdminInfo(apiClient, { slug, values: readAdminFormValues(values, slug) });
}
