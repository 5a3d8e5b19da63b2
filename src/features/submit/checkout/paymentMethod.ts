import { isRecord } from '@/core/errors';
import type { SubmissionPayment } from '@/domain/submissions/submission';
import type { PaymentRecord } from '@/platform/payments.types';

/** How the member pays. After a bank's question, `data` is the payment that it confirmed. */
export type SelectedPaymentMethod =
  | { readonly type: 'stripeSavedCard'; readonly data?: PaymentRecord }
  | { readonly type: 'stripeNewCard'; readonly data: PaymentRecord; readonly save: boolean }
  | { readonly type: 'stripeApplePay' | 'stripePaymentRequest'; readonly data: PaymentRecord }
  | { readonly type: 'paypal'; readonly data: { readonly orderID: string } };

export interface WalletFacts {
  readonly canUseApplePay: boolean;
  readonly standaloneApplePay: boolean;
}

function isStripePaymentIntent(value: unknown): value is PaymentRecord {
  return isRecord(value) && typeof value.id === 'string' && value.object === 'payment_intent';
}

/** "card_declined" of "Your card was declined; code: card_declined;" */
export function parseStripeErrorCode(message: string): string | null {
  return /code:(.*);/.exec(message)?.[1]?.trim() || null;
}

/** What the service needs to charge the method. */
export function getPaymentBody(method: SelectedPaymentMethod): Required<SubmissionPayment> {
  const body = { stripePaymentMethod: null, stripePaymentIntent: null, saveCard: false, paypalOrderId: null };
  if (method.type === 'paypal') return { ...body, paypalOrderId: method.data.orderID };

  const saveCard = method.type === 'stripeNewCard' && method.save;
  const id = method.data?.id ?? null;
  return isStripePaymentIntent(method.data)
    ? { ...body, saveCard, stripePaymentIntent: id }
    : { ...body, saveCard, stripePaymentMethod: id };
}
