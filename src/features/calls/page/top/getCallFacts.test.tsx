import type { PricingOption } from '../../pricingOption';
import type { SubmissionCategory } from '../../submissionCategory';
import { getCallFacts } from './getCallFacts';

const option = (values: Partial<PricingOption>) => ({ price: '0.00', proPrice: null, ...values });
const free = option({ decisionTimeframeHours: 720 });
const priority = option({ price: '35.00', proPrice: '28.00', decisionTimeframeHours: 72 });

test.each([
  { options: undefined, fee: null, decision: null },
  { options: [free], fee: 'Free', decision: '30 days' },
  { options: [priority, free], fee: 'Free–$28', decision: '3–30 days' },
  { options: [option({ price: '19.99' })], fee: '$19.99', decision: '14 days' },
  { options: [option({ decisionTimeframeHours: 24 })], fee: 'Free', decision: '1 day' },
  {
    options: [
      free,
      { ...priority, id: 5, categoryPricingOptions: [{ categoryId: 1, pricingOptionId: 5, dateDeleted: 1 }] },
    ],
    fee: 'Free',
    decision: '30 days',
  },
])('a call costs $fee and decides in $decision', ({ options, fee, decision }) => {
  const call = {
    id: 1,
    closeDate: null,
    minImages: 6,
    maxImages: 14,
    autoRejectDays: 14,
    pricingOptions: options,
  };
  const facts = getCallFacts(call as unknown as SubmissionCategory);
  expect(facts.map(({ value }) => value)).toEqual(['6–14', 'None', fee, decision]);
});
