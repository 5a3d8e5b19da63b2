import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { paymentKit } from '@/platform/payments';
import type { PayPalOrder } from '@/platform/payments.types';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ChargedItem } from './checkoutAmounts';

const CURRENCY_CODE = 'USD';
const LONGEST_FIELD = 127;
const buttonStyle = { layout: 'vertical', color: 'gold', height: 48, tagline: false };

export interface OrderParams {
  readonly description: string;
  readonly referenceId: string;
  /** In cents, as the items. */
  readonly price: number;
  readonly items: readonly ChargedItem[];
}

interface PayPalPaymentProps extends OrderParams {
  readonly onApprove: (approval: { readonly orderID: string }) => Promise<void>;
  readonly onError: () => void;
}

export function PayPalPayment({ onApprove, onError, ...order }: PayPalPaymentProps) {
  const { colors } = useTheme();
  const { isRejected } = paymentKit.usePayPalScript();
  if (!paymentKit.PayPalButtons) {
    return (
      <View style={[styles.placeholder, { backgroundColor: colors.panel2 }]}>
        {isRejected ? (
          <Text center color={colors.mutedText} size={14}>
            {t('paypalUnavailable')}
          </Text>
        ) : null}
      </View>
    );
  }
  return (
    <paymentKit.PayPalButtons
      createOrder={(_data, actions) => actions.order.create(createPayPalOrder(order))}
      onApprove={onApprove}
      onError={onError}
      style={buttonStyle}
    />
  );
}

function createPayPalOrder({ description, referenceId, price, items }: OrderParams): PayPalOrder {
  const total = getAmount(price);
  return {
    purchase_units: [
      {
        description: cleanField(description),
        custom_id: referenceId,
        amount: { ...total, breakdown: { item_total: total } },
        items: items.map(({ name, amount }) => ({
          name: cleanField(name),
          unit_amount: getAmount(amount),
          quantity: '1',
        })),
      },
    ],
    application_context: { shipping_preference: 'NO_SHIPPING' },
  };
}

const getAmount = (cents: number) => ({
  currency_code: CURRENCY_CODE,
  // No comma between the thousands.
  value: (cents / 100).toFixed(2),
});

const cleanField = (text: string) => text.replaceAll('"', '').slice(0, LONGEST_FIELD);

const styles = StyleSheet.create({
  placeholder: { minHeight: 48, borderRadius: 5, justifyContent: 'center' },
});
