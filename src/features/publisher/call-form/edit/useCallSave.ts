import isDeepEqual from 'fast-deep-equal';
import { useLayoutEffect, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { changeStored } from '@/core/requests/changeStored';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { getCallThing } from '@/domain/calls/callApi';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { getActiveAndRetiredPricingOptions } from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { fetchOrgCategory, updateOrgCategory } from '../../publisherCallApi';
import { buildCallUpdate, type CallUpdate, type CallUpdateParams, updateStoredCall } from './buildCallUpdate';
import type { BoundCallValues, HeldCallValues } from './callFormValues';
import { type CallErrors, validateCallUpdate } from './validateCallUpdate';

interface CallSaveParams {
  /** As it was when the form opened, but posted if it is by now. */
  readonly call: SubmissionCategory;
  readonly org: Pick<Profile, 'id'>;
  readonly held: HeldCallValues;
  /** The cover that the call has by now. */
  readonly getCoverId: () => Promise<string | null>;
  /** Stays set until the service has the values: who leaves before is asked. */
  readonly setIsChanged: (isChanged: boolean) => void;
  /** The service has taken the call; more may follow. */
  readonly onStored: (saved: SubmissionCategory) => void;
  /** It has all that was written. */
  readonly onSave: (saved: SubmissionCategory) => void;
  /** The member has read that a cover is missing. */
  readonly onMissingCover: () => void;
}

/**
 * Judges and sends the call, and sends it again when the member went on writing meanwhile. What is refused stays in
 * the form.
 */
export function useCallSave(params: CallSaveParams) {
  const { call, org, held, getCoverId, setIsChanged, onStored, onSave, onMissingCover } = params;
  const apiClient = useApiClient();
  const [{ error }, submit] = useSubmitRequest();
  const isPostingRef = useRef(false);
  const [sending, setSending] = useState<'post' | 'save' | null>(null);
  const [errors, setErrors] = useState<CallErrors>({});
  const heldRef = useHeldWhileOpen(held);

  const judge = (update: CallUpdate, { pricingOptions }: HeldCallValues): CallErrors | null => {
    const [activeOptions] = getActiveAndRetiredPricingOptions(pricingOptions, call.id);
    const found = validateCallUpdate(update, {
      optionCount: activeOptions.length,
      priorityHours:
        update.autoRejectDays === call.autoRejectDays ? 0 : getSlowestPriorityHours(activeOptions),
      isPosting: !call.publishedDate && Boolean(update.publishedDate),
    });
    setErrors(found);
    if (Object.keys(found).length === 0) return null;
    tellWhatIsMissing(found, onMissingCover);
    return found;
  };

  const build = async (
    filled: Pick<CallUpdateParams, 'bound' | 'held' | 'isPosting'>,
    publishedDate: number | null,
  ) => {
    const values = { ...filled, held: { ...filled.held, heroUuid: await getCoverId() } };
    return buildCallUpdate({ ...values, call: { ...call, publishedDate }, orgId: org.id });
  };

  const send = async (update: CallUpdate, bound: BoundCallValues): Promise<CallErrors | null> => {
    const saved = await changeStored(
      getCallThing(call.id),
      () => fetchOrgCategory(apiClient, { categoryId: call.id, includeDeletedOpts: true }),
      (stored) => {
        const category = updateStoredCall(stored, { call, update, orgId: org.id });
        return updateOrgCategory(apiClient, { category });
      },
    );
    onStored(saved);
    const latest = heldRef.current;
    const next =
      latest && (await build({ bound, held: latest, isPosting: false }, update.publishedDate ?? null));
    if (next && !isDeepEqual(next, update)) return judge(next, latest) ?? send(next, bound);

    setIsChanged(false);
    onSave(saved);
    return null;
  };

  const judgeAndSend = async (bound: BoundCallValues, isPosting: boolean) => {
    const update = await build({ bound, held, isPosting }, call.publishedDate);
    return judge(update, held) ?? send(update, bound);
  };

  const save = async (bound: BoundCallValues): Promise<CallErrors | Error | null> => {
    const isPosting = isPostingRef.current;
    setSending(isPosting ? 'post' : 'save');
    let found: CallErrors | null = null;
    const failure = await submit(async () => {
      found = await judgeAndSend(bound, isPosting);
    });
    if (failure) setIsChanged(true);
    isPostingRef.current = false; // also after a press that came too late
    setSending(null);
    return failure ?? found;
  };

  return {
    save,
    /** To be called right before the form is sent. */
    markAsPosting: () => {
      isPostingRef.current = true;
    },
    sending,
    errors,
    error,
  };
}

function getSlowestPriorityHours(options: readonly PricingOption[]): number {
  const priorityOptions = options.filter(({ pricingOptionTypeStr }) => pricingOptionTypeStr === 'priority');
  return Math.max(0, ...priorityOptions.map(({ decisionTimeframeHours }) => decisionTimeframeHours ?? 0));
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
