import { useRef, useState } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { isRecord, normalizeError } from '@/core/errors';
import type { LoggedInSession } from '@/core/session/session';
import { trackEvent } from '@/core/tracking/tracking';
import { useLinksWait } from '@/navigation/waitingLinks';
import type { CardClient, WalletPaymentEvent } from '@/platform/payments.types';

import { parseStripeErrorCode, type SelectedPaymentMethod } from './paymentMethod';

type PaymentStatus =
  | { readonly type: 'init' | 'processing' | 'success' }
  | { readonly type: 'error'; readonly message: string };

interface CaptureParams {
  readonly session: LoggedInSession;
  readonly description: string;
  /** In cents. */
  readonly price: number;
  readonly onPayment: (method: SelectedPaymentMethod) => Promise<void>;
}

interface CaptureTools {
  /** Given with a wallet's payment. */
  readonly complete?: WalletPaymentEvent['complete'];
  /** Given with a card: its bank may ask the member to confirm. */
  readonly stripe?: CardClient;
}

/** One payment from its start to its end. A second one can't begin while it runs, nor after it went through. */
export function usePaymentCapture({ session, description, price, onPayment }: CaptureParams) {
  const [status, setStatus] = useState<PaymentStatus>({ type: 'init' });
  const isBusyRef = useRef(false);
  useLinksWait(status.type === 'processing'); // the member is to learn how it ended

  const move = (next: PaymentStatus) => {
    isBusyRef.current = next.type === 'processing' || next.type === 'success';
    setStatus(next);
  };
  const fail = (message = '') => move({ type: 'error', message });
  const track = (type: string, data: Record<string, string | number | null>) =>
    void trackEvent(session, { type, data: { ...data, description, price } });

  /** Says whether the payment may begin. */
  function begin(): boolean {
    if (isBusyRef.current) return false;
    move({ type: 'processing' });
    return true;
  }

  const capture = async (
    method: SelectedPaymentMethod,
    { complete, stripe }: CaptureTools = {},
  ): Promise<void> => {
    const error = await onPayment(method).then(
      () => null,
      (thrown: unknown) => normalizeError(thrown),
    );
    if (!error) {
      complete?.('success');
      move({ type: 'success' });
      track('paymentSuccess', { paymentMethod: method.type });
      return;
    }

    const { errorType, clientSecret, message } = getAnswerData(error);
    if (errorType === 'paymentRequiresAction' && typeof clientSecret === 'string' && stripe && !complete) {
      const confirmed = await stripe.handleCardAction(clientSecret);
      if (!confirmed.paymentIntent) fail(confirmed.error?.message);
      else await capture({ ...method, data: confirmed.paymentIntent } as SelectedPaymentMethod);
      return;
    }
    complete?.('fail');
    if (errorType !== 'paymentFailed') {
      fail(error.message);
      return;
    }
    const reason = typeof message === 'string' ? message : '';
    track('paymentFailed', {
      paymentMethod: method.type,
      paymentErrorMessage: reason,
      ...(stripe && { stripeErrorCode: parseStripeErrorCode(reason) }),
    });
    fail(reason);
  };

  /** Whatever the payment companies' code throws ends the payment too. */
  const pay = (payment: () => Promise<void>) =>
    payment().catch((error: unknown) => fail(normalizeError(error).message));

  return { status, begin, pay, capture, fail, reset: () => move({ type: 'init' }) };
}

function getAnswerData(error: Error): Readonly<Record<string, unknown>> {
  const data = error instanceof ApiError ? error.json?.data : null;
  return isRecord(data) ? data : {};
}
