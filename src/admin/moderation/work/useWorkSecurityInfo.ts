import { useEffect } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { Session } from '@/core/session/session';
import { isSupportAdmin } from '@/domain/profile/permissions';
import type { Work } from '@/features/work/work';
import type { WorkWithSecurityInfo } from '@/features/work/workSecurityInfo';
import { getWithSecurityInfo } from '@/features/work/workStaffApi';

/** What may happen to a work, for staff; null for others, and until it is known. */
export function useWorkSecurityInfo(session: Session, { slug }: Work): WorkWithSecurityInfo | null {
  const apiClient = useApiClient();
  const [{ loading, data, error }, actions] = useRequestReducer<WorkWithSecurityInfo>();

  const isMissing = isSupportAdmin(session) && !data && !loading && !error;
  useEffect(() => {
    if (!isMissing) return;
    actions.start();
    getWithSecurityInfo(apiClient, { slug }).then(actions.success, (failure: unknown) =>
      actions.fail(normalizeError(failure)),
    );
  }, [isMissing, apiClient, actions, slug]);

  return data;
}
