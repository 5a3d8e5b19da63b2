import type { LoggedInSession } from '@/core/session/session';
import type { CardFormSubmission, PaymentRecord } from '@/platform/payments.types';

/** Takes the card that was typed in to the card company. What it refuses fails. */
export async function createCardPaymentMethod(
  { profile, account }: LoggedInSession,
  { stripe, cardElement }: CardFormSubmission,
): Promise<PaymentRecord> {
  if (!cardElement) throw new Error('Missing Stripe Card Element');
  const { email, orgSettings } = account;
  const result = await stripe.createPaymentMethod({
    type: 'card',
    card: cardElement,
    billing_details: {
      name: profile.fullName,
      email: email || orgSettings?.billingEmail || orgSettings?.contactEmail || null,
    },
  });
  if (result?.error) throw new Error(result.error.message);
  if (!result?.paymentMethod) throw new Error('Missing paymentMethod in result');
  return result.paymentMethod;
}
