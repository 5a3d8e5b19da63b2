import { formatJobPaymentText } from './formatJobPaymentText';
import type { JobPaymentInfo } from './jobPost';

const fixed: JobPaymentInfo = {
  isPaid: true,
  rateType: 'fixed',
  currencyCode: 'USD',
  currencyMajorPart: null,
  currencyMinorPart: null,
};

test.each<{ payment: Partial<JobPaymentInfo>; required?: boolean; text: string }>([
  { payment: { isPaid: false, currencyMajorPart: 20 }, text: 'Unpaid' },
  { payment: { rateType: 'negotiable' }, text: 'Paid · Negotiable' },
  { payment: { rateType: 'negotiable' }, required: true, text: 'Unpaid' },
  { payment: { rateType: 'hourly', currencyMajorPart: 25, currencyMinorPart: 0 }, text: 'USD $25/hr' },
  {
    payment: { rateType: 'daily', currencyCode: 'EUR', currencyMajorPart: 300, currencyMinorPart: 50 },
    text: 'EUR €300.50/day',
  },
  { payment: { currencyCode: 'GBP', currencyMajorPart: 10, currencyMinorPart: 5 }, text: 'GBP £10.05' },
  { payment: { rateType: 'hourly', currencyCode: '???', currencyMajorPart: 25 }, text: '25/hr' },
  { payment: {}, text: 'USD $0' },
])('$payment reads "$text"', ({ payment, required, text }) => {
  expect(formatJobPaymentText({ ...fixed, ...payment }, { isPaidAmountRequired: required })).toBe(text);
});
