import { useEffect, useEffectEvent, useRef } from 'react';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { trackEvent } from '@/core/tracking/tracking';
import type { Submission } from '@/domain/submissions/submission';

import { isProOnlyOption } from './isProOnlyOption';

/** Older submissions are resumed, not started. */
const START_MS = 15_000;

/** How the member came to the submission. */
export interface StartInfo {
  readonly buttonUsed: string | null;
  readonly groupId: string | null;
}

/** Tells once whether the member started the submission or came back to it. */
export function useStartEvent(submission: Submission | null, { buttonUsed, groupId }: StartInfo) {
  const session = useLoggedInSession();
  const isSentRef = useRef(false);

  const send = useEffectEvent(({ id, status, dateCreated, category, pricingOption }: Submission) => {
    if (isSentRef.current) return;
    isSentRef.current = true;
    const { id: catId, owner, pricingOptions = [] } = category;
    const data = { subId: id, catId, orgId: owner.id };
    const isNew = status === 'unfinished' && Date.now() - dateCreated < START_MS;
    const start = {
      ...data,
      optId: pricingOption?.id ?? null,
      orgLevel: owner.profileLevel,
      hasProOnly: pricingOptions.some(isProOnlyOption),
      buttonUsed,
      groupId,
    };
    void trackEvent(
      session,
      isNew ? { type: 'startedSubmission', data: start } : { type: 'resumedSubmission', data },
    );
  });
  useEffect(() => {
    if (submission) send(submission);
  }, [submission]);
}
