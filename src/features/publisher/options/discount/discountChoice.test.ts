import { calculateProDiscountFromPrice } from '../form/optionDraft';
import { applyDiscount } from './applyDiscount';
import { getDiscountPercent, readDiscount } from './discountChoice';

test.each([
  ['25.00', '15', 2125],
  ['12.99', '30', 909],
  ['10.50', '15', 893],
  ['20', '12.5', 1760],
  ['20', '250', 0],
])('%s dollars less %s percent', (price, percent, cents) => {
  expect(applyDiscount(price, percent)).toBe(cents);
});

test.each([
  { saved: '20', price: '25.00', gives: '20' },
  { saved: '25', price: '25.00', gives: '25' },
  { saved: '20', price: '9.99', gives: '100' }, // cheap options are free for plan members
  { saved: '20', price: '0', gives: null },
  { saved: '', price: '25.00', gives: null },
])('a discount of "$saved" on $price gives $gives', ({ saved, price, gives }) => {
  expect(getDiscountPercent(readDiscount(saved), price)).toBe(gives);
});

test.each([
  ['20.00', '16.00', '20'],
  ['5.00', '0.00', '100'],
  ['20.00', null, null],
  ['0.00', '0.00', null],
])('%s reduced to %s is a discount of %s', (price, proPrice, percent) => {
  expect(calculateProDiscountFromPrice(price, proPrice)).toBe(percent);
});
