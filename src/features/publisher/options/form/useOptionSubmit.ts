import { useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { fetchOrgCategory } from '@/features/publisher/publisherCallApi';

import { askRefundPolicy } from './askRefundPolicy';
import { buildPricingOption, type OptionFieldValues } from './buildPricingOption';
import { isPriceFree } from './isPriceFree';
import type { OptionDraft } from './optionDraft';
import type { PricingOptionFormModalProps } from './PricingOptionFormModal';
import { savePricingOption } from './savePricingOption';
import { getFeaturesWithoutTimeframe, MIN_PAID_PRICE, validatePricingOption } from './validatePricingOption';

interface OptionSubmitParams extends PricingOptionFormModalProps {
  readonly draft: OptionDraft;
  readonly onAnswerRefundPolicy: (
    answer: Pick<OptionDraft, 'refundPolicy' | 'isRefundPolicyConfirmed'>,
  ) => void;
  readonly onSaved: () => void;
}

/** Checks and saves what stands in the form. */
export function useOptionSubmit(params: OptionSubmitParams) {
  const { category, pricingOption, onSubmit, onAnswerRefundPolicy, onSaved } = params;
  const apiClient = useApiClient();
  const [submitState, { start, success, fail, reset }] = useRequestReducer<true>();
  const [priorityErrors, setPriorityErrors] = useState<readonly string[]>([]);
  /** The titles under which a new option may have been added: the answers got lost. */
  const lostTitlesRef = useRef<readonly string[]>([]);

  const submit = async (values: OptionFieldValues) => {
    let { draft } = params;
    start();
    if (!isPriceFree(draft.price) && !draft.isRefundPolicyConfirmed) {
      const refundPolicy = await askRefundPolicy();
      if (!refundPolicy) {
        reset();
        return { refundPolicyStr: true };
      }
      const answer = { refundPolicy, isRefundPolicyConfirmed: true };
      onAnswerRefundPolicy(answer);
      draft = { ...draft, ...answer };
    }

    const option = buildPricingOption({ category, pricingOption, values, draft });
    const errors = validatePricingOption({ category, option, discount: draft.discount });
    setPriorityErrors(getFeaturesWithoutTimeframe(option.features));
    if (Object.keys(errors).length > 0) {
      reset();
      return errors;
    }

    try {
      const id = option.id || (await findAddedId(apiClient, category, lostTitlesRef.current));
      const saved = await savePricingOption(apiClient, {
        pricingOption: { ...option, id },
        categoryId: category.id,
        proDiscount: getProDiscount(draft),
      });
      onSaved();
      success(true);
      const oldId = pricingOption?.id ?? 0;
      if (saved) onSubmit?.(saved, saved.id === oldId ? null : oldId);
      return null;
    } catch (error) {
      if (isUnanswered(error)) lostTitlesRef.current = [...lostTitlesRef.current, option.title];
      const failure = normalizeError(error);
      fail(failure);
      return failure;
    }
  };
  return { submit, submitState, priorityErrors };
}

/** The id that a new option has by now; 0 when it never arrived. */
async function findAddedId(
  apiClient: ApiClient,
  { id: categoryId, pricingOptions: known = [] }: SubmissionCategory,
  lostTitles: readonly string[],
): Promise<number> {
  if (lostTitles.length === 0) return 0;
  const { pricingOptions = [] } = await fetchOrgCategory(apiClient, { categoryId });
  const isNew = (id: number) => known.every((option) => option.id !== id);
  return pricingOptions.find((option) => lostTitles.includes(option.title) && isNew(option.id))?.id ?? 0;
}

/** As a part of the price; nobody saves more than all of it. */
function getProDiscount({ price, discount }: OptionDraft): number | null {
  if (!discount || Number(price) < MIN_PAID_PRICE) return null;
  return Math.min(100, parseInt(discount, 10)) / 100;
}
