import { useEffect, useRef, useState } from 'react';

import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';
import { useSession } from '@/core/session/SessionProvider';
import { useLatestRef } from '@/core/useLatestRef';
import { isRep, isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/features/profile/profile';

/** An organisation's answers to our questions about its business, by the question's name. */
export type OrgInfo = { readonly [question: string]: string | boolean | null };

interface OrgBusinessInfo {
  readonly req: RequestState<OrgInfo>;
  readonly refresh: () => Promise<void>;
  /** Null while it is unknown, and for who may not know. */
  readonly submitted: boolean | null;
}

export function useOrgBusinessInfo(orgProfile: Pick<Profile, 'id' | 'slug'>): OrgBusinessInfo {
  const apiClient = useApiClient();
  const session = useSession();
  const [req, actions] = useRequestReducer<OrgInfo>();
  const latestRef = useLatestRef({ orgProfile, session });
  const loadRef = useRef(0); // only the answer of the latest load counts

  const [refresh] = useState(() => async () => {
    const { orgProfile: org, session: viewer } = latestRef.current;
    if (!isRep(viewer, org) && !isStaffAdmin(viewer)) return;

    const load = (loadRef.current += 1);
    actions.start();
    const path = apiPath`/v2/organizations/${org.slug}/org-info`;
    const answer = await apiClient.getRecord<OrgInfo>(path, 'orgInfo').catch(normalizeError);
    if (loadRef.current !== load) return;
    if (answer instanceof Error) actions.fail(answer);
    else actions.success(answer ?? {});
  });
  useEffect(() => {
    void refresh();
  }, [refresh]);

  return { req, refresh, submitted: req.data ? hasAnswers(req.data) : req.error ? false : null };
}

function hasAnswers(info: OrgInfo): boolean {
  return Object.values(info).some((answer) => answer !== null && answer !== '');
}
