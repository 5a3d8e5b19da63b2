import { useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import { getActiveAndRetiredPricingOptions } from '@/features/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import type { Profile } from '@/features/profile/profile';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { updateOrgCategory } from '../../publisherCallApi';
import { buildCallUpdate } from './buildCallUpdate';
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

/** Judges and sends the call. What is refused stays in the form. */
export function useCallSave(params: CallSaveParams) {
  const { call, org, held, setIsChanged, onSave, onMissingCover } = params;
  const apiClient = useApiClient();
  const [req, request] = useRequestReducer();
  const isPostingRef = useRef(false);
  const [sending, setSending] = useState<'post' | 'save' | null>(null);
  const [errors, setErrors] = useState<CallErrors>({});

  const save = async (bound: BoundCallValues): Promise<CallErrors | null> => {
    const isPosting = isPostingRef.current;
    isPostingRef.current = false;
    const update = buildCallUpdate({ call, bound, held, orgId: org.id, isPosting });
    const [activeOptions] = getActiveAndRetiredPricingOptions(held.pricingOptions, call.id);
    const found = validateCallUpdate(update, activeOptions.length);
    setErrors(found);
    if (Object.keys(found).length > 0) {
      request.reset();
      tellWhatIsMissing(found, onMissingCover);
      return found;
    }

    setSending(isPosting ? 'post' : 'save');
    request.start();
    try {
      const saved = await updateOrgCategory(apiClient, { category: update });
      request.success();
      setIsChanged(false);
      onSave(saved);
    } catch (error) {
      request.fail(normalizeError(error));
    }
    isPostingRef.current = false; // a press that came too late
    setSending(null);
    return null;
  };

  return {
    save,
    /** To be called right before the form is sent. */
    markAsPosting: () => {
      isPostingRef.current = true;
    },
    sending,
    errors,
    error: req.error,
  };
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
