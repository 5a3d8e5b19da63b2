import { useEffect, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { Session } from '@/core/session/session';
import type { Work } from '@/features/work/work';
import { addCover, isWorkCover, removeCover } from '@/features/work/workCoverApi';
import { canEditWorkCoverForOrg } from '@/features/work/workRules';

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
  const apiClient = useApiClient();
  const [isCover, setIsCover] = useState<boolean | null>(null);
  const [check, checkActions] = useRequestReducer<true>();
  const [change, changeActions] = useRequestReducer<true>();
  const orgSlug = canEditWorkCoverForOrg(session, work)?.slug;
  const workId = work.id;

  const isUnknown = Boolean(orgSlug) && !check.data && !check.loading && !check.error;
  useEffect(() => {
    if (!isUnknown) return;
    checkActions.start();
    isWorkCover(apiClient, { workId }).then(
      (answer) => {
        setIsCover(answer);
        checkActions.success(true);
      },
      (error: unknown) => checkActions.fail(normalizeError(error)),
    );
  }, [isUnknown, apiClient, workId, checkActions]);

  if (!orgSlug) return NO_COVER;

  const save = async (send: typeof addCover, nextIsCover: boolean) => {
    if (change.loading) return false; // a second tap wants nothing new
    changeActions.reset();
    changeActions.start();
    try {
      await send(apiClient, { orgSlug, workId });
      setIsCover(nextIsCover);
      changeActions.success(true);
      return true;
    } catch (error) {
      changeActions.fail(normalizeError(error));
      return false;
    }
  };
  return {
    canEditCover: true,
    isCover,
    onAddCover: () => save(addCover, true),
    onRemoveCover: () => save(removeCover, false),
    error: change.error ?? check.error,
  };
}
