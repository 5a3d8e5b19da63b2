import type { ComponentType, ReactNode } from 'react';

/** What the card company knows of a card or a payment. */
export interface PaymentRecord {
  readonly id: string;
  readonly object: string;
}

interface Refused {
  readonly error: { readonly message?: string };
}

/** The card company's client. A refusal is an answer, not a failure. */
export interface CardClient {
  readonly createPaymentMethod: (card: {
    readonly type: 'card';
    readonly card: unknown;
    readonly billing_details: { readonly name: string; readonly email: string | null };
  }) => Promise<(Partial<Refused> & { readonly paymentMethod?: PaymentRecord }) | undefined>;
  /** Lets the member confirm the payment with their bank. */
  readonly handleCardAction: (
    clientSecret: string,
  ) => Promise<Partial<Refused> & { readonly paymentIntent?: PaymentRecord }>;
}

/** Null until it is known, false where there is none. */
export type WalletAvailability =
  | { readonly applePay?: boolean; readonly googlePay?: boolean; readonly link?: boolean }
  | false
  | null;

export interface WalletPaymentEvent {
  readonly paymentMethod?: PaymentRecord;
  /** Tells the wallet's sheet how it ended. */
  readonly complete: (result: 'success' | 'fail') => void;
}

export interface PaymentRequest {
  readonly on: PaymentRequestListening;
  readonly off: PaymentRequestListening;
}

interface PaymentRequestListening {
  (name: 'paymentmethod', listener: (event: WalletPaymentEvent) => void): void;
  (name: 'cancel', listener: () => void): void;
}

export interface PayPalOrder {
  readonly purchase_units: readonly object[];
  readonly application_context: { readonly shipping_preference: 'NO_SHIPPING' };
}

interface PayPalButtonsProps {
  readonly style: object;
  readonly createOrder: (
    data: unknown,
    actions: { readonly order: { readonly create: (order: PayPalOrder) => Promise<string> } },
  ) => Promise<string>;
  readonly onApprove: (approval: { readonly orderID: string }) => Promise<void>;
  readonly onError: (error: unknown) => void;
}

export interface CardFormSubmission {
  readonly stripe: CardClient;
  readonly cardElement: unknown;
}

/** The forms and buttons of the companies that take payments. */
export interface PaymentKit {
  readonly StripeLoader: ComponentType<{ readonly children: ReactNode }>;
  /** Gives what is typed into the card field inside it. */
  readonly StripePaymentForm: ComponentType<{
    readonly onSubmit: (submission: CardFormSubmission) => void;
    readonly children: ReactNode;
  }>;
  readonly CardField: ComponentType;
  readonly usePaymentRequest: (item: {
    readonly itemLabel: string;
    readonly itemAmount: number;
  }) => readonly [PaymentRequest | null, WalletAvailability];
  readonly PaymentRequestButton: ComponentType<{
    readonly paymentRequest: PaymentRequest | null;
    readonly onClick: () => void;
  }>;
  readonly PayPalProvider: ComponentType<{ readonly intent: 'capture'; readonly children: ReactNode }>;
  /** Null where there are none. */
  readonly PayPalButtons: ComponentType<PayPalButtonsProps> | null;
  readonly usePayPalScript: () => { readonly isRejected: boolean };
}
