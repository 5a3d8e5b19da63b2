import { useState } from 'react';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { useToggleSaveCategory } from '@/features/calls/useToggleSaveCategory';

interface SavedCall {
  readonly call: SubmissionCategory;
  readonly detailedCall: SubmissionCategory | null;
  readonly onRefreshCall: () => Promise<void>;
}

/** Whether the member saved the call, as they last wished, and what changes it. */
export function useSavedCall({ call, detailedCall, onRefreshCall }: SavedCall): [boolean, () => void] {
  const toggleSaveCategory = useToggleSaveCategory({ abortIfMissingFromState: false });
  const [wish, setWish] = useState<boolean | null>(null);
  const isSaved = wish ?? call.saved;

  const toggle = async () => {
    if (!detailedCall) return;
    const next = !isSaved;
    setWish(next);
    const isDone = await toggleSaveCategory({ ...detailedCall, saved: isSaved });
    if (isDone) await onRefreshCall();
    setWish((latest) => (latest === next ? null : latest));
  };
  return [isSaved, () => void toggle()];
}
