import isDeepEqual from 'fast-deep-equal';
import { useLayoutEffect, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import { getActiveAndRetiredPricingOptions } from '@/features/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import type { Profile } from '@/features/profile/profile';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { updateOrgCategory } from '../../publisherCallApi';
import { buildCallUpdate, type CallUpdate } from './buildCallUpdate';
import type { BoundCallValues, HeldCallValues } from './callFormValues';
import { type CallErrors, validateCallUpdate } from './validateCallUpdate';

interface CallSaveParams {
  readonly call: SubmissionCategory;
  readonly org: Pick<Profile, 'id'>;
  readonly held: HeldCallValues;
  /** Stays set until the service has the values: who leaves before is asked. */
  readonly setIsChanged: (isChanged: boolean) => void;
  readonly onSave: (saved: SubmissionCategory) => void;
  /** The member has read that a cover is missing. */
  readonly onMissingCover: () => void;
}

/**
 * Judges and sends the call, and sends it again when the member went on writing meanwhile. What is refused stays in
 * the form.
 */
export function useCallSave(params: CallSaveParams) {
  const { call, org, held, setIsChanged, onSave, onMissingCover } = params;
  const apiClient = useApiClient();
  const [req, request] = useRequestReducer();
  const isPostingRef = useRef(false);
  const [sending, setSending] = useState<'post' | 'save' | null>(null);
  const [errors, setErrors] = useState<CallErrors>({});
  /** Also once it was posted, while the form still shows the rest of it. */
  const [publishedDate, setPublishedDate] = useState(call.publishedDate);
  const heldRef = useHeldWhileOpen(held);

  const judge = (update: CallUpdate, { pricingOptions }: HeldCallValues): CallErrors | null => {
    const [activeOptions] = getActiveAndRetiredPricingOptions(pricingOptions, call.id);
    const found = validateCallUpdate(update, activeOptions.length);
    setErrors(found);
    if (Object.keys(found).length === 0) return null;
    request.reset();
    tellWhatIsMissing(found, onMissingCover);
    return found;
  };

  const send = async (update: CallUpdate, bound: BoundCallValues): Promise<CallErrors | null> => {
    const saved = await updateOrgCategory(apiClient, { category: update });
    const stored = { ...call, publishedDate: update.publishedDate ?? null };
    setPublishedDate(stored.publishedDate);
    const latest = heldRef.current;
    const next =
      latest && buildCallUpdate({ call: stored, bound, held: latest, orgId: org.id, isPosting: false });
    if (next && !isDeepEqual(next, update)) return judge(next, latest) ?? send(next, bound);

    request.success();
    setIsChanged(false);
    onSave(saved);
    return null;
  };

  const save = async (bound: BoundCallValues): Promise<CallErrors | null> => {
    const isPosting = isPostingRef.current;
    isPostingRef.current = false;
    const update = buildCallUpdate({
      call: { ...call, publishedDate },
      bound,
      held,
      orgId: org.id,
      isPosting,
    });
    let found = judge(update, held);
    if (found) return found;

    setSending(isPosting ? 'post' : 'save');
    request.start();
    try {
      found = await send(update, bound);
    } catch (error) {
      request.fail(normalizeError(error));
    }
    isPostingRef.current = false; // a press that came too late
    setSending(null);
    return found;
  };

  return {
    save,
    /** To be called right before the form is sent. */
    markAsPosting: () => {
      isPostingRef.current = true;
    },
    publishedDate,
    sending,
    errors,
    error: req.error,
  };
}

/** Null once the form is gone: who left it wants nothing more of it sent. */
function useHeldWhileOpen(held: HeldCallValues) {
  const heldRef = useRef<HeldCallValues | null>(held);
  useLayoutEffect(() => {
    heldRef.current = held;
    return () => void (heldRef.current = null);
  }, [held]);
  return heldRef;
}

function tellWhatIsMissing({ pricingOptions, heroUuid }: CallErrors, onMissingCover: () => void) {
  if (pricingOptions) {
    void showAlertDialog({ title: t('cannotPostCallForWork'), message: t('tooFewOptionsMessage') });
  }
  if (heroUuid) {
    void showAlertDialog({
      title: t('missingCallForWorkCoverImage'),
      message: t('missingCallForWorkCoverImageDesc'),
      onDone: onMissingCover,
    });
  }
}
