import type { LoggedInSession } from '@/core/session/session';
import { trackEvent } from '@/core/tracking/tracking';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { sortPricingOptions } from '@/domain/calls/pricingOptionRules';
import type { Submission } from '@/domain/submissions/submission';

import { isProOnlyOption } from './editor/isProOnlyOption';

interface Payment {
  /** In cents. */
  readonly amountPaid: number;
  readonly paymentMethod: string | null;
  readonly canUseApplePay: boolean | null;
  readonly standaloneApplePay: boolean | null;
}

const NOTHING_PAID: Payment = {
  amountPaid: 0,
  paymentMethod: null,
  canUseApplePay: null,
  standaloneApplePay: null,
};

/** Whom and what a submission is about, for analytics. */
export function getSubmissionEventData(
  { id, submitter, category }: Submission,
  option: Pick<PricingOption, 'id'> | null,
) {
  return {
    subId: id,
    forProfileId: submitter.id,
    catId: category.id,
    optId: option?.id ?? null,
    orgId: category.owner.id,
    orgLevel: category.owner.profileLevel,
  };
}

export function trackFinishedSubmission(
  editorSession: LoggedInSession,
  submission: Submission,
  option: Pick<PricingOption, 'id'> | null,
  payment = NOTHING_PAID,
) {
  const { pricingOptions = [] } = submission.category;
  const [firstOption] = sortPricingOptions([...pricingOptions]);
  void trackEvent(editorSession, {
    type: 'finishedSubmission',
    data: {
      ...getSubmissionEventData(submission, option),
      hasProOnly: pricingOptions.some(isProOnlyOption),
      isFirstOption: option !== null && option.id === firstOption?.id,
      ...payment,
    },
  });
}
