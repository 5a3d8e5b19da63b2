import { useEffect, useEffectEvent } from 'react';

import { useIsFocused } from '@/navigation/focus';
import { getSubmissionRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

interface HandOffOptions {
  readonly slug: string;
  /** Null hands nothing off. */
  readonly submissionId: number | null;
}

/** Opens the submission that the inbox was asked for on a screen of its own; behind it the list stays. */
export function useHandOff({ slug, submissionId }: HandOffOptions) {
  const router = useRouter();
  const isFocused = useIsFocused();
  const handOff = useEffectEvent((id: number) => {
    if (!router.isFocused()) return; // they went in this very moment
    router.replaceParams({ slug, submissionId: null });
    setTimeout(() => router.navigate(getSubmissionRoute({ slug, submissionId: id })));
  });
  useEffect(() => {
    if (submissionId && isFocused) handOff(submissionId);
  }, [submissionId, isFocused]);
}
