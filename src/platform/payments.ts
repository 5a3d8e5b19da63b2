import type { PaymentKit } from './payments.types';

const WALLETS = [null, false] as const;
const SCRIPT = { isRejected: false };

/** The app takes no payments: the store would want its part. */
export const paymentKit: PaymentKit = {
  StripeLoader: ({ children }) => children,
  StripePaymentForm: ({ children }) => children,
  CardField: () => null,
  usePaymentRequest: () => WALLETS,
  PaymentRequestButton: () => null,
  PayPalProvider: ({ children }) => children,
  PayPalButtons: null,
  usePayPalScript: () => SCRIPT,
};
