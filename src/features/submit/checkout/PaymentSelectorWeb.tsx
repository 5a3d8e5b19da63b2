import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { fetchCustomerInfo } from '@/domain/profile/profileApi';
import { paymentKit } from '@/platform/payments';
import type { CardFormSubmission } from '@/platform/payments.types';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { SubmitButton } from '@/ui/controls/SubmitButton';
import { useIsLater } from '@/ui/controls/useLater';
import { LockIcon } from '@/ui/icons/LockIcon';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { createCardPaymentMethod } from './createCardPaymentMethod';
import { NewPaymentMethod } from './NewPaymentMethod';
import type { SelectedPaymentMethod, WalletFacts } from './paymentMethod';
import type { OrderParams } from './PayPalPayment';
import { usePaymentCapture } from './usePaymentCapture';
import { useWalletPayment } from './useWalletPayment';

/** Wallets could have a view of their own; they stand among the other ways to pay. */
const STANDALONE_APPLE_PAY = false;
const WALLET_PATIENCE_MS = 2000;

interface PaymentSelectorProps extends OrderParams {
  /** Of the payer. */
  readonly session: LoggedInSession;
  /** Fails when the payment did. */
  readonly onPayment: (method: SelectedPaymentMethod, facts: WalletFacts) => Promise<void>;
}

/** Asks how the member pays, and pays. */
export function PaymentSelectorWeb(props: PaymentSelectorProps) {
  return (
    <paymentKit.PayPalProvider intent="capture">
      <PaymentSelector {...props} />
    </paymentKit.PayPalProvider>
  );
}

function PaymentSelector({ session, onPayment, ...order }: PaymentSelectorProps) {
  const { description, price } = order;
  const { colors } = useTheme();
  const { req: savedCardReq } = useFetcher(fetchSavedCard, { slug: session.profile.slug });
  const [paymentRequest, wallets] = paymentKit.usePaymentRequest({
    itemLabel: description,
    itemAmount: price,
  });
  const isWaitOver = useIsLater(WALLET_PATIENCE_MS);
  const [way, setWay] = useState<'savedCard' | 'newPaymentMethod'>('savedCard');
  const [isCardKept, setIsCardKept] = useState(false);

  const canUseApplePay = Boolean(wallets && wallets.applePay);
  const facts = { canUseApplePay, standaloneApplePay: STANDALONE_APPLE_PAY };
  const payment = usePaymentCapture({
    session,
    description,
    price,
    onPayment: (method) => onPayment(method, facts),
  });
  const { status, begin, pay, capture } = payment;
  useWalletPayment({
    paymentRequest,
    type: canUseApplePay ? 'stripeApplePay' : 'stripePaymentRequest',
    payment,
  });

  const savedCard = savedCardReq.data?.card ?? null;
  const isLoading = (!savedCardReq.data && !savedCardReq.error) || (wallets === null && !isWaitOver);
  const isProcessing = status.type === 'processing' || status.type === 'success';

  const payWithCard = (submission: CardFormSubmission) => {
    const { stripe } = submission;
    if (!begin()) return;
    void pay(async () => {
      if (savedCard && way === 'savedCard') {
        await capture({ type: 'stripeSavedCard' }, { stripe });
        return;
      }
      const data = await createCardPaymentMethod(session, submission);
      await capture({ type: 'stripeNewCard', data, save: isCardKept }, { stripe });
    });
  };

  const problem =
    status.type === 'error' && `${t('unableToProcessPayment')}: ${status.message.replace(/;.+/, '')}`;
  return (
    <View>
      {problem ? (
        <Alert says={problem}>
          <Text color={colors.destructiveFg} lineHeight={1.3} size={16} weight={500}>
            {problem}
          </Text>
        </Alert>
      ) : null}
      <View
        aria-busy={isLoading || isProcessing}
        style={[styles.methods, isProcessing && styles.processing, isLoading && styles.loading]}
      >
        <paymentKit.StripePaymentForm onSubmit={payWithCard}>
          {savedCard ? (
            <RadioSelect
              onChange={setWay}
              options={[
                { value: 'savedCard' as const, label: <SavedCardLabel {...savedCard} /> },
                { value: 'newPaymentMethod' as const, label: t('newPaymentMethod') },
              ]}
              radioSize={20}
              textSize={16}
              value={way}
            />
          ) : null}
          {way === 'newPaymentMethod' || (!isLoading && !savedCard) ? (
            <NewPaymentMethod
              isCardKept={isCardKept}
              onKeepCard={setIsCardKept}
              order={order}
              payment={payment}
              paymentRequest={paymentRequest}
              wallets={wallets}
            />
          ) : null}
          <SubmitButton
            extraContent={
              <View style={styles.secure}>
                <LockIcon color={colors.defaultButtonFg} size={16} />
              </View>
            }
            textWeight={600}
          >
            {t('pay')}
          </SubmitButton>
        </paymentKit.StripePaymentForm>
      </View>
      {isLoading || isProcessing ? (
        <View style={styles.spinner}>
          <Spinner2 />
        </View>
      ) : null}
    </View>
  );
}

function SavedCardLabel({ brand, last4 }: SavedCard) {
  return (
    <Text size={16}>
      <Text weight={700}>{brand.toUpperCase()}</Text>
      {` •••• ${last4}`}
    </Text>
  );
}

interface SavedCard {
  readonly brand: string;
  readonly last4: string;
}

async function fetchSavedCard(
  apiClient: ApiClient,
  params: { readonly slug: string },
): Promise<{ readonly card: SavedCard | null }> {
  const { defaultCardBrand: brand, defaultCardLast4: last4 } =
    (await fetchCustomerInfo(apiClient, params)) ?? {};
  return { card: brand && last4 ? { brand, last4 } : null };
}

const styles = StyleSheet.create({
  methods: { gap: 14 },
  processing: { opacity: 0.3, pointerEvents: 'none' },
  loading: { height: 0, opacity: 0, pointerEvents: 'none', overflow: 'hidden' },
  secure: { position: 'absolute', right: 20, top: 0, bottom: 0, justifyContent: 'center' },
  spinner: { position: 'absolute', top: '40%', left: 0, right: 0, alignItems: 'center' },
});
