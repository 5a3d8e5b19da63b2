import { t } from '@/core/texts/translations';
import { paymentKit } from '@/platform/payments';
import type { PaymentRequest, WalletAvailability } from '@/platform/payments.types';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { type OrderParams, PayPalPayment } from './PayPalPayment';
import type { usePaymentCapture } from './usePaymentCapture';

interface NewPaymentMethodProps {
  readonly order: OrderParams;
  readonly paymentRequest: PaymentRequest | null;
  readonly wallets: WalletAvailability;
  readonly payment: ReturnType<typeof usePaymentCapture>;
  /** The next payment is to start from this card. */
  readonly isCardKept: boolean;
  readonly onKeepCard: (isKept: boolean) => void;
}

/** All ways to pay but the saved card: a wallet, PayPal, or another card, which the form around it sends. */
export function NewPaymentMethod(props: NewPaymentMethodProps) {
  const { order, paymentRequest, wallets, payment, isCardKept, onKeepCard } = props;
  const { begin, pay, capture, fail } = payment;
  const { colors } = useTheme();
  return (
    <>
      {wallets ? (
        <paymentKit.PaymentRequestButton
          onClick={() => {
            // Link alone opens no sheet that could be cancelled.
            if (wallets.applePay || wallets.googlePay || !wallets.link) begin();
          }}
          paymentRequest={paymentRequest}
        />
      ) : null}
      <PayPalPayment
        {...order}
        key={order.price}
        onApprove={(data) => (begin() ? pay(() => capture({ type: 'paypal', data })) : Promise.resolve())}
        onError={() => fail(t('unableToProcessPaypalPayment'))}
      />
      <Text center color={colors.mutedText} size={12}>
        {t('orPayWithCard')}
      </Text>
      <paymentKit.CardField />
      <CheckboxWithLabel checked={isCardKept} onChange={onKeepCard} size={18} textSize={14}>
        {t('makePreferredWayToPay')}
      </CheckboxWithLabel>
    </>
  );
}
