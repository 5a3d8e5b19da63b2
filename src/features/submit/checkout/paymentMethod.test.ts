import { getPaymentBody, parseStripeErrorCode, type SelectedPaymentMethod } from './paymentMethod';

const card = { id: 'pm_1', object: 'payment_method' };
const intent = { id: 'pi_1', object: 'payment_intent' };

test.each<[SelectedPaymentMethod, object]>([
  [{ type: 'stripeSavedCard' }, {}],
  [{ type: 'stripeSavedCard', data: intent }, { stripePaymentIntent: 'pi_1' }],
  [
    { type: 'stripeNewCard', data: card, save: true },
    { stripePaymentMethod: 'pm_1', saveCard: true },
  ],
  [
    { type: 'stripeNewCard', data: intent, save: true },
    { stripePaymentIntent: 'pi_1', saveCard: true },
  ],
  [{ type: 'stripeApplePay', data: card }, { stripePaymentMethod: 'pm_1' }],
  [{ type: 'paypal', data: { orderID: 'O1' } }, { paypalOrderId: 'O1' }],
])('%o is charged as %o', (method, body) => {
  expect(getPaymentBody(method)).toEqual({
    stripePaymentMethod: null,
    stripePaymentIntent: null,
    saveCard: false,
    paypalOrderId: null,
    ...body,
  });
});

test.each([
  ['Your card was declined; code: card_declined ;', 'card_declined'],
  ['a code: x; y; z', 'x; y'],
  ['Your card was declined; code: card_declined', null],
  ['', null],
])('%j names the code %j', (message, code) => {
  expect(parseStripeErrorCode(message)).toBe(code);
});
