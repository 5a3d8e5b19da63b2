import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useFetcher } from '@/core/requests/useFetcher';
import { useSession } from '@/core/session/SessionProvider';

import { isRep, isStaffAdmin } from './permissions';
import type { Profile } from './profile';

/** An organisation's answers to our questions about its business, by the question's name. */
export type OrgInfo = { readonly [question: string]: string | boolean | null };

export function useOrgBusinessInfo(orgProfile: Pick<Profile, 'id' | 'slug'>) {
  const session = useSession();
  const enabled = isRep(session, orgProfile) || isStaffAdmin(session);
  const { req, refresh } = useFetcher(fetchOrgInfo, orgProfile.slug, { enabled });
  /** Null while it is unknown, and for who may not know. */
  const submitted = req.data ? hasAnswers(req.data) : req.error ? false : null;
  return { req, refresh, submitted };
}

export async function fetchOrgInfo(apiClient: ApiClient, slug: string): Promise<OrgInfo> {
  const path = apiPath`/v2/organizations/${slug}/org-info`;
  return (await apiClient.getRecord<OrgInfo>(path, 'orgInfo')) ?? {};
}

export function hasAnswers(info: OrgInfo): boolean {
  return Object.values(info).some((answer) => answer !== null && answer !== '');
}
