import type { PricingOption } from '@/domain/calls/pricingOption';

import { createPricingOption } from '../../../../test/submissions';
import { getOptionLines, getRefundLine } from './optionDescription';

const absent = null as never; // drafts of a publisher lack some numbers

test.each<[Partial<PricingOption>, string[]]>([
  [{ minImages: 1, maxImages: 10 }, ['Standard Review: 72 hours', 'Up to 10 images']],
  [{ minImages: 3, maxImages: 10 }, ['Standard Review: 72 hours', '3–10 images']],
  [{ minImages: 0, maxImages: 1 }, ['Standard Review: 72 hours', '0–1 images']],
  [{ minImages: 5, maxImages: absent }, ['Standard Review: 72 hours', '5 or more']],
  [{ minImages: absent, maxImages: 10 }, ['Standard Review: 72 hours', 'Up to 10 images']],
  [{ minImages: absent, maxImages: absent, decisionTimeframeHours: null }, ['Standard Review']],
  [
    { pricingOptionTypeStr: 'priority', decisionTimeframeHours: 96 },
    ['Priority Review: 4 days', 'Up to 10 images'],
  ],
])('%o reads %s', (option, lines) => {
  expect(getOptionLines(createPricingOption(option))).toEqual(lines);
});

test.each([
  { amountPaid: '25.00', option: {}, line: 'Not refundable' },
  { amountPaid: '25.00', option: { refundPolicyStr: 'refund_if_rejected' }, line: 'Refunded if rejected' },
  { amountPaid: '25.00', option: { refundPolicyConfirmed: false }, line: null },
  { amountPaid: '0.00', option: {}, line: null },
] as const)('$amountPaid paid for $option: $line', ({ amountPaid, option, line }) => {
  expect(getRefundLine({ amountPaid, pricingOption: createPricingOption(option) })).toBe(line);
});
