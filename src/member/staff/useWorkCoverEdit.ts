import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import type { Session } from '@/core/session/session';
import type { Work } from '@/domain/works/work';
import { addCover, isWorkCover, removeCover } from '@/domain/works/workCoverApi';
import { canEditWorkCoverForOrg } from '@/domain/works/workRules';

interface WorkCoverEdit {
  readonly canEditCover: boolean;
  /** Null until it is known. */
  readonly isCover: boolean | null;
  /** Both say whether the change succeeded; they never fail. */
  readonly onAddCover: (() => Promise<boolean>) | null;
  readonly onRemoveCover: (() => Promise<boolean>) | null;
  readonly error: Error | null;
}

const NO_COVER: WorkCoverEdit = {
  canEditCover: false,
  isCover: null,
  onAddCover: null,
  onRemoveCover: null,
  error: null,
};

/** Whether a work is among a magazine's covers, for those who may choose them. */
export function useWorkCoverEdit(session: Session, work: Work): WorkCoverEdit {
  const { id: workId } = work;
  const apiClient = useApiClient();
  const orgSlug = canEditWorkCoverForOrg(session, work)?.slug;
  const check = useFetcher(checkCover, { workId }, { enabled: Boolean(orgSlug) });
  const [change, submit] = useSubmitRequest();
  if (!orgSlug) return NO_COVER;

  const save = async (send: typeof addCover, isCover: boolean) => {
    if (change.loading) return false; // a second tap wants nothing new
    const error = await submit(() => send(apiClient, { orgSlug, workId }));
    if (!error) check.actions.success({ workId, isCover });
    return !error;
  };
  return {
    canEditCover: true,
    // What was found out about another work says nothing about this one.
    isCover: check.req.data?.workId === workId ? check.req.data.isCover : null,
    onAddCover: () => save(addCover, true),
    onRemoveCover: () => save(removeCover, false),
    error: change.error ?? check.req.error,
  };
}

async function checkCover(apiClient: ApiClient, { workId }: { readonly workId: number }) {
  return { workId, isCover: await isWorkCover(apiClient, { workId }) };
}
