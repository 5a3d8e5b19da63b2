import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';

interface PaymentQuestion {
  readonly submission: Pick<Submission, 'paid'>;
  readonly selectedPricingOption: Pick<PricingOption, 'price' | 'proPrice'> | null | undefined;
  /** The option's reduced price applies. */
  readonly selectedProOnlyOption: boolean;
}

/** Whether the member has still to pay for the option that they chose. */
export function isSubmissionPaymentDue(question: PaymentQuestion): boolean {
  const { submission, selectedPricingOption: option, selectedProOnlyOption } = question;
  const amount = selectedProOnlyOption ? option?.proPrice : option?.price;
  return Boolean(parseFloat(String(amount))) && !submission.paid;
}
