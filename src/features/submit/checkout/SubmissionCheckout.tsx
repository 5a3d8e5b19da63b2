import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { trackEvent, trackPageView } from '@/core/tracking/tracking';
import { formatCurrencyAmount, USD_SYMBOL } from '@/domain/money/money';
import type { SubmissionCheckoutData } from '@/domain/submissions/submission';
import { submitAndPay } from '@/domain/submissions/submissionApi';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getSubmissionEventData, trackFinishedSubmission } from '../trackFinishedSubmission';
import { getCheckoutAmounts } from './checkoutAmounts';
import { LineItem } from './LineItem';
import { getPaymentBody, type SelectedPaymentMethod, type WalletFacts } from './paymentMethod';
import { PaymentSelectorWeb } from './PaymentSelectorWeb';
import { ServiceFeeLineItem } from './ServiceFeeLineItem';

interface SubmissionCheckoutProps {
  readonly checkout: SubmissionCheckoutData;
  /** Of whoever uses the app. */
  readonly editorSession: LoggedInSession;
  /** Of whom the submission is for: their card pays. */
  readonly submitterSession: LoggedInSession;
  readonly onPaymentSuccess: () => void;
}

/** What a submission costs, and how to pay it. The payment sends it. */
export function SubmissionCheckout(props: SubmissionCheckoutProps) {
  const { checkout, editorSession, submitterSession, onPaymentSuccess } = props;
  const { submission, serviceFee, applyServiceFee } = checkout;
  const { id: submissionId, category, pricingOption: option } = submission;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  if (!option) throw new Error('No option for submission');
  const { listPrice, reducedPrice, total, items } = getCheckoutAmounts(checkout, option);

  const trackStart = useEffectEvent(() => {
    const data = { ...getSubmissionEventData(submission, option), amount: total };
    void trackEvent(editorSession, { type: 'startedSubmissionPayment', data });
  });
  useEffect(() => trackStart(), []);

  async function pay(method: SelectedPaymentMethod, facts: WalletFacts) {
    const isPaid = await submitAndPay(apiClient, { submissionId, ...getPaymentBody(method) });
    if (!isPaid) throw new Error('Unexpected error');
    const payment = { amountPaid: total, paymentMethod: method.type, ...facts };
    trackFinishedSubmission(editorSession, submission, option, payment);
    void trackPageView(editorSession, {
      title: 'Submission - Completed',
      eventType: 'submissionCheckoutCompleted',
      contentGroup: 'submission-payment',
      path: '/submission/completed',
    });
    onPaymentSuccess();
  }

  return (
    <View style={[styles.card, { backgroundColor: colors.bg }]}>
      <Text accessibilityRole="header" center size={23} weight={600}>
        {t('completeYourSubmission')}
      </Text>
      <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
        <LineItem
          oldPrice={reducedPrice === null ? null : formatPrice(listPrice)}
          price={formatPrice(reducedPrice ?? listPrice)}
        >
          <Text lineHeight={1.4} size={14}>
            {`${option.title}\n`}
            <Text color={colors.mutedText}>{category.owner.fullName}</Text>
          </Text>
        </LineItem>
        {serviceFee ? (
          <LineItem
            oldPrice={applyServiceFee ? null : formatPrice(serviceFee)}
            price={formatPrice(applyServiceFee ? serviceFee : 0)}
          >
            <ServiceFeeLineItem apply={applyServiceFee} serviceFee={serviceFee} />
          </LineItem>
        ) : null}
        <LineItem isTotal price={formatPrice(total)}>
          <Text lineHeight={1.4} size={14} weight={600}>
            {t('totalDue')}
          </Text>
        </LineItem>
      </View>
      <PaymentSelectorWeb
        description={items[0]!.name}
        items={items}
        onPayment={pay}
        price={total}
        referenceId={`submission_${submissionId}`}
        session={submitterSession}
      />
    </View>
  );
}

const formatPrice = (cents: number) => formatCurrencyAmount(cents, USD_SYMBOL);

const styles = StyleSheet.create({
  card: { minHeight: 410, borderRadius: 10, padding: 20, gap: 20 },
  panel: { borderRadius: 10, padding: 15, paddingBottom: 7 },
});
