import { fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { CardClient, PaymentKit } from '@/platform/payments.types';
import { Form } from '@/ui/controls/Form';

import { wait } from '../../../../test/drag';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createPricingOption, createSubmission } from '../../../../test/submissions';
import { SubmissionCheckout } from './SubmissionCheckout';

const stripe = vi.hoisted(() => ({ createPaymentMethod: vi.fn(), handleCardAction: vi.fn() }));
vi.mock('@/platform/payments', async (load) => {
  const { paymentKit } = await load<{ paymentKit: PaymentKit }>();
  const StripePaymentForm: PaymentKit['StripePaymentForm'] = ({ onSubmit, children }) => (
    <Form onSubmit={() => onSubmit({ stripe: stripe as CardClient, cardElement: 'card' })}>{children}</Form>
  );
  return { paymentKit: { ...paymentKit, StripePaymentForm } };
});

const PAY = 'POST /v2/submissions/77/pay-and-submit';
const refuse = (data: object) => new ApiError(undefined, { status: 'userError', data }, { url: '' });

async function open(card: object = {}) {
  vi.useFakeTimers();
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/customer', { customerInfo: [card] })
    .on(PAY, {});
  const onPaymentSuccess = vi.fn();
  const submission = createSubmission({ pricingOption: createPricingOption({ price: '19.99' }) });
  renderInApp(
    <SubmissionCheckout
      checkout={{ errorCode: null, submission, serviceFee: 150, applyServiceFee: true }}
      editorSession={createSession()}
      onPaymentSuccess={onPaymentSuccess}
      submitterSession={createSession()}
    />,
    { apiClient },
  );
  await wait(10);
  return { apiClient, onPaymentSuccess };
}

async function pay() {
  const button = screen.getByRole('button', { name: 'Pay' });
  fireEvent.click(button);
  fireEvent.click(button);
  await wait(10);
}

const savedCard = { defaultCardBrand: 'visa', defaultCardLast4: '4242' };

test('a saved card pays once, after its bank has asked the member', async () => {
  const { apiClient, onPaymentSuccess } = await open(savedCard);
  expect(screen.getByText('$21.49')).toBeTruthy();
  const answers = [refuse({ errorType: 'paymentRequiresAction', clientSecret: 's' })];
  apiClient.on(PAY, () => {
    const refusal = answers.pop();
    if (refusal) throw refusal;
    return {};
  });
  stripe.handleCardAction.mockResolvedValue({ paymentIntent: { id: 'pi_1', object: 'payment_intent' } });

  await pay();
  expect(apiClient.received(PAY)).toMatchObject([
    { stripePaymentMethod: null, stripePaymentIntent: null },
    { stripePaymentMethod: null, stripePaymentIntent: 'pi_1' },
  ]);
  await pay();
  expect(onPaymentSuccess).toHaveBeenCalledTimes(1);
});

test('a declined card is told of, and another one can pay', async () => {
  const { apiClient, onPaymentSuccess } = await open();
  stripe.createPaymentMethod.mockRejectedValueOnce(new Error('The card company is away'));
  await pay();
  expect(screen.getByText('Unable to process payment: The card company is away')).toBeTruthy();

  stripe.createPaymentMethod.mockResolvedValue({ paymentMethod: { id: 'pm_1', object: 'payment_method' } });
  apiClient.on(PAY, refuse({ errorType: 'paymentFailed', message: 'Declined; code: card_declined;' }));
  await pay();
  expect(screen.getByText('Unable to process payment: Declined')).toBeTruthy();
  expect(onPaymentSuccess).not.toHaveBeenCalled();

  apiClient.on(PAY, {});
  fireEvent.click(screen.getByRole('checkbox'));
  await pay();
  expect(apiClient.received(PAY).at(-1)).toMatchObject({ stripePaymentMethod: 'pm_1', saveCard: true });
  expect(onPaymentSuccess).toHaveBeenCalledTimes(1);
});
