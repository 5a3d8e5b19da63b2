import { getBudgetBands, getBudgetCurrency } from './budgetBands';

test.each([
  { currencyCode: null, country: undefined, currency: 'USD' },
  { currencyCode: null, country: 'GB', currency: 'GBP' },
  { currencyCode: 'EUR', country: 'GB', currency: 'EUR' },
  { currencyCode: 'XXX', country: 'GB', currency: 'USD' }, // not one that members can choose
])('$currencyCode in $country means $currency', ({ currencyCode, country, currency }) => {
  const city = country ? { displayName: 'Home', country } : null;
  expect(getBudgetCurrency({ currencyCode }, { city })).toBe(currency);
});

test.each([
  {
    currency: 'USD',
    labels: ['USD $5,000 or more', 'USD $1,500–4,999', 'USD $500–1,499', 'Less than USD $500'],
  },
  {
    currency: 'GBP',
    labels: ['GBP £3,900 or more', 'GBP £1,200–3,899', 'GBP £400–1,199', 'Less than GBP £400'],
  },
])('budgets in $currency', ({ currency, labels }) => {
  expect(getBudgetBands(currency).map(({ label }) => label)).toEqual(labels);
});
