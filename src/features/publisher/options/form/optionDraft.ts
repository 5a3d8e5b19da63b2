import type { PricingOption, PricingOptionFeature } from '@/domain/calls/pricingOption';
import { TWO_WEEKS_IN_HOURS } from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

/** What the form holds beside the texts that its fields keep for themselves. */
export interface OptionDraft {
  readonly title: string;
  readonly price: string;
  /** In percent, as a text; null for none. */
  readonly discount: string | null;
  readonly reviewType: PricingOption['pricingOptionTypeStr'];
  /** Not a number while its field is empty. */
  readonly timeframeHours: number;
  readonly features: readonly PricingOptionFeature[];
  readonly hasOwnImageCounts: boolean;
  readonly refundPolicy: PricingOption['refundPolicyStr'];
  readonly isRefundPolicyConfirmed: boolean;
  /** True sells a place in the magazine, false takes contributions, null lets price and features decide. */
  readonly payForPlacement: boolean | null;
}

/** What a call's option starts from, whether it is new or about to change. */
export function getDefaultValues(
  category: SubmissionCategory,
  pricingOption: PricingOption | null,
): PricingOption {
  const ownerId = category.ownerId || category.owner.id;
  if (!pricingOption) {
    return {
      id: 0,
      title: '',
      description: '',
      price: '0.00',
      proPrice: null,
      ownerId,
      createdById: 0,
      dateCreated: Date.now(),
      dateDeleted: null,
      estimatedPageCount: null,
      decisionTimeframeHours: getCallReviewHours(category),
      pricingOptionTypeStr: 'standard',
      minProfileLevel: null,
      refundPolicyStr: 'not_refundable',
      refundPolicyConfirmed: false,
      isCustomImageNum: false,
      minImages: category.minImages,
      maxImages: category.maxImages,
      features: [],
      payForPlacement: null,
    };
  }
  return {
    ...pricingOption,
    maxImages: pricingOption.isCustomImageNum ? pricingOption.maxImages : category.maxImages,
    ownerId: pricingOption.ownerId || ownerId,
    refundPolicyStr: pricingOption.refundPolicyStr || 'not_refundable',
    decisionTimeframeHours: pricingOption.decisionTimeframeHours || getCallReviewHours(category),
  };
}

export function createDraft(values: PricingOption): OptionDraft {
  return {
    title: values.title ?? '',
    price: String(values.price),
    discount: calculateProDiscountFromPrice(values.price, values.proPrice),
    reviewType: values.pricingOptionTypeStr || 'standard',
    timeframeHours: values.decisionTimeframeHours ?? TWO_WEEKS_IN_HOURS,
    features: values.features ?? [],
    hasOwnImageCounts: values.isCustomImageNum,
    refundPolicy: values.refundPolicyStr,
    isRefundPolicyConfirmed: Boolean(values.refundPolicyConfirmed),
    payForPlacement: values.payForPlacement ?? null,
  };
}

/** How long a standard review may take: afterwards the service turns the submission down. */
export function getCallReviewHours({ autoRejectDays }: Pick<SubmissionCategory, 'autoRejectDays'>): number {
  return autoRejectDays * 24 || TWO_WEEKS_IN_HOURS;
}

/** What plan members save, in whole percent. */
export function calculateProDiscountFromPrice(
  price: string | number,
  proPrice: string | number | null | undefined,
): string | null {
  const percent = Math.round(100 - (100 * Number(proPrice)) / Number(price));
  // Nobody saves anything on what is free, and a text that is no price tells nothing.
  return proPrice == null || !Number.isFinite(percent) ? null : String(percent);
}
