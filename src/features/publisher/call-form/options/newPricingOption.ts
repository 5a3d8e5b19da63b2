import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { getCallReviewHours } from '@/features/publisher/options/form/optionDraft';

type StartingPoint = Partial<PricingOption>;

const START: StartingPoint = {
  id: 0,
  createdById: 0,
  price: '0.00',
  pricingOptionTypeStr: 'standard',
  features: [],
  payForPlacement: null,
  proPrice: null,
  minProfileLevel: null,
  estimatedPageCount: null,
};

/** What a new option can begin with; its form fills in the rest. */
export const STARTING_POINTS: readonly { readonly label: string; readonly option: StartingPoint }[] = [
  {
    label: t('standard'),
    option: {
      ...START,
      title: t('standardSubmission'),
      description: t('yourSubmissionWillBeReviewedIn'),
    },
  },
  {
    label: t('priorityReview'),
    option: {
      ...START,
      title: t('priorityReview'),
      description: t('yourSubmissionWillBePrioritizedAbove'),
      price: '5.99',
      decisionTimeframeHours: 72,
      pricingOptionTypeStr: 'priority',
    },
  },
  { label: t('custom'), option: START },
];

export function prepareNewPricingOption(option: StartingPoint, call: SubmissionCategory): PricingOption {
  return {
    ...option,
    isCustomImageNum: false,
    dateCreated: Date.now(),
    ownerId: call.owner.id,
    minImages: call.minImages,
    maxImages: call.maxImages,
    refundPolicyConfirmed: false,
  } as PricingOption;
}

/** The option with what it takes over from its call, which may have changed since. */
export function updateNonCustomFieldsFromCategory(
  option: PricingOption,
  call: Pick<SubmissionCategory, 'minImages' | 'maxImages' | 'autoRejectDays'>,
): PricingOption {
  const { minImages, maxImages } = call;
  return {
    ...option,
    ...(!option.isCustomImageNum && { minImages, maxImages }),
    ...(option.pricingOptionTypeStr === 'standard' && {
      decisionTimeframeHours: getCallReviewHours(call),
    }),
  };
}
