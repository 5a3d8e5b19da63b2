import { createPricingOption, createSubmission } from '../../../../test/submissions';
import { getCheckoutAmounts } from './checkoutAmounts';

test.each([
  { price: '19.99', proPrice: null, fee: 150, isApplied: true, amounts: [1999, 150], total: 2149 },
  { price: '19.99', proPrice: null, fee: 150, isApplied: false, amounts: [1999], total: 1999 },
  { price: 19.99, proPrice: null, fee: 0, isApplied: true, amounts: [1999], total: 1999 },
  { price: '25.00', proPrice: '19.99', fee: null, isApplied: true, amounts: [1999], total: 1999 },
  { price: '25.00', proPrice: '0.00', fee: null, isApplied: true, amounts: [2500], total: 2500 },
])('$price or $proPrice with a fee of $fee ($isApplied) makes $total', (one) => {
  const option = createPricingOption({ price: one.price, proPrice: one.proPrice });
  const checkout = {
    errorCode: null,
    submission: createSubmission({ pricingOption: option }),
    serviceFee: one.fee,
    applyServiceFee: one.isApplied,
  };
  const { items, total } = getCheckoutAmounts(checkout, option);
  expect([items.map(({ amount }) => amount), total]).toEqual([one.amounts, one.total]);
});
