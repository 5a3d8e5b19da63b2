import { useEffect, useEffectEvent } from 'react';

import type { PaymentRequest, WalletPaymentEvent } from '@/platform/payments.types';

import type { usePaymentCapture } from './usePaymentCapture';

interface WalletPaymentParams {
  /** Null while there is no wallet to pay with. */
  readonly paymentRequest: PaymentRequest | null;
  readonly type: 'stripeApplePay' | 'stripePaymentRequest';
  readonly payment: ReturnType<typeof usePaymentCapture>;
}

/** Pays with what the member's wallet hands over. Who closes the wallet may choose again. */
export function useWalletPayment({ paymentRequest, type, payment }: WalletPaymentParams) {
  const payWithWallet = useEffectEvent(({ paymentMethod, complete }: WalletPaymentEvent) => {
    if (!paymentMethod) {
      complete('fail');
      payment.fail('Missing paymentMethod in paymentRequest');
      return;
    }
    // Link alone did not begin when its button was pressed: no other payment may start beside it.
    payment.begin();
    void payment.pay(() => payment.capture({ type, data: paymentMethod }, { complete }));
  });
  const cancelWallet = useEffectEvent(() => payment.reset());

  useEffect(() => {
    if (!paymentRequest) return undefined;
    const listener = (event: WalletPaymentEvent) => payWithWallet(event);
    const cancel = () => cancelWallet();
    paymentRequest.on('paymentmethod', listener);
    paymentRequest.on('cancel', cancel);
    return () => {
      paymentRequest.off('paymentmethod', listener);
      paymentRequest.off('cancel', cancel);
    };
  }, [paymentRequest]);
}
