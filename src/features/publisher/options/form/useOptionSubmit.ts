import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { changeStored } from '@/core/requests/changeStored';
import { makeOnce } from '@/core/requests/makeOnce';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { getCallThing } from '@/domain/calls/callApi';
import { findReplacingOption } from '@/domain/calls/pricingOptionRules';
import { fetchOrgCategory } from '@/features/publisher/publisherCallApi';

import { askRefundPolicy } from './askRefundPolicy';
import { buildPricingOption, type OptionFieldValues } from './buildPricingOption';
import { isPriceFree } from './isPriceFree';
import type { OptionDraft } from './optionDraft';
import type { PricingOptionFormModalProps } from './PricingOptionFormModal';
import { savePricingOption } from './savePricingOption';
import { updateStoredOption } from './updateStoredOption';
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
  const [submitState, send] = useSubmitRequest();
  const [priorityErrors, setPriorityErrors] = useState<readonly string[]>([]);
  const [knownOptions] = useState(category.pricingOptions ?? []);

  /** Gives the fields to mark, if it can't be saved as it is. */
  const judgeAndSave = async (values: OptionFieldValues): Promise<object | null> => {
    let { draft } = params;
    if (!isPriceFree(draft.price) && !draft.isRefundPolicyConfirmed) {
      const refundPolicy = await askRefundPolicy();
      if (!refundPolicy) return { refundPolicyStr: true };
      const answer = { refundPolicy, isRefundPolicyConfirmed: true };
      onAnswerRefundPolicy(answer);
      draft = { ...draft, ...answer };
    }

    const option = buildPricingOption({ category, pricingOption, values, draft });
    const errors = validatePricingOption({ category, option, discount: draft.discount });
    setPriorityErrors(getFeaturesWithoutTimeframe(option.features));
    if (Object.keys(errors).length > 0) return errors;

    const oldId = pricingOption?.id ?? 0;
    const store = (id: number, filled = { option, draft }) =>
      savePricingOption(apiClient, {
        pricingOption: { ...filled.option, id },
        categoryId: category.id,
        proDiscount: getProDiscount(filled.draft),
      });
    const save = async (id: number) => ({
      saved: await (pricingOption && oldId
        ? changeStored(
            getCallThing(category.id),
            () => fetchOrgCategory(apiClient, { categoryId: category.id }),
            ({ pricingOptions = [] }) => {
              const stored =
                pricingOptions.find((one) => one.id === id) ??
                findReplacingOption(pricingOption, pricingOptions, knownOptions);
              // The service knows best what became of one that is gone.
              if (!stored) return store(id);
              return store(stored.id, updateStoredOption(stored, { category, pricingOption, values, draft }));
            },
          )
        : store(id)),
    });
    const { saved } = await makeOnce(`option/${category.id}/${oldId}`, {
      before: option.title,
      async find(lostTitle) {
        const { pricingOptions = [] } = await fetchOrgCategory(apiClient, { categoryId: category.id });
        const stored = pricingOptions.find(
          ({ id, title }) =>
            [lostTitle, option.title].includes(title) &&
            !category.pricingOptions?.some((known) => known.id === id),
        );
        return stored ? save(stored.id) : null;
      },
      make: () => save(oldId),
    });
    onSaved();
    if (saved) onSubmit?.(saved, saved.id === oldId ? null : oldId);
    return null;
  };

  const submit = async (values: OptionFieldValues) => {
    let marks: object | null = null;
    const failure = await send(async () => {
      marks = await judgeAndSave(values);
    });
    return failure ?? marks;
  };
  return { submit, submitState, priorityErrors };
}

/** As a part of the price; nobody saves more than all of it. */
function getProDiscount({ price, discount }: OptionDraft): number | null {
  if (!discount || Number(price) < MIN_PAID_PRICE) return null;
  return Math.min(100, parseInt(discount, 10)) / 100;
}
