import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { isPriceFree } from './isPriceFree';
import { getCallReviewHours, type OptionDraft } from './optionDraft';

/** The texts that the form's fields keep for themselves. */
export interface OptionFieldValues extends Omit<PricingOption, 'minImages' | 'maxImages' | 'description'> {
  readonly description: string | null;
  readonly minImages: string | number | null;
  readonly maxImages: string | number | null;
}

interface FilledForm {
  readonly category: SubmissionCategory;
  /** The option that the form was opened with. */
  readonly pricingOption: PricingOption | null;
  readonly values: OptionFieldValues;
  readonly draft: OptionDraft;
}

/** The option as the member left it in the form. */
export function buildPricingOption({ category, pricingOption, values, draft }: FilledForm): PricingOption {
  const hours = draft.reviewType === 'priority' ? draft.timeframeHours : getStandardHours(category, values);
  const typedCounts = { minImages: readWhole(values.minImages), maxImages: readWhole(values.maxImages) };
  const { minImages, maxImages } = draft.hasOwnImageCounts ? typedCounts : (pricingOption ?? typedCounts);
  return {
    ...values,
    title: draft.title.trim(),
    description: values.description ?? '',
    price: draft.price || '0.0',
    // What is free can't be reduced; some options say "0.00" twice, and lists for plan members find them by that.
    proPrice: isPriceFree(draft.price) && Number(values.proPrice) ? null : values.proPrice,
    estimatedPageCount: values.estimatedPageCount || null,
    decisionTimeframeHours: hours === null ? null : readWhole(hours),
    pricingOptionTypeStr: draft.reviewType,
    minProfileLevel: (values.minProfileLevel as string) === 'any' ? null : values.minProfileLevel,
    refundPolicyStr: draft.refundPolicy,
    refundPolicyConfirmed: draft.isRefundPolicyConfirmed,
    isCustomImageNum: draft.hasOwnImageCounts,
    minImages,
    maxImages,
    features: draft.features,
    payForPlacement: draft.payForPlacement,
  };
}

type Review = Pick<PricingOption, 'pricingOptionTypeStr' | 'decisionTimeframeHours'>;

/** What was a priority review takes as long as all the others from now on. */
function getStandardHours(category: SubmissionCategory, before: Review): number | null {
  return before.pricingOptionTypeStr === 'priority'
    ? getCallReviewHours(category)
    : before.decisionTimeframeHours;
}

function readWhole(value: string | number | null): number {
  return parseInt(String(value), 10) || 0;
}
