import {
  convertCurrency,
  dollarsToCents,
  formatCurrencyAmount,
  getAmountToEdit,
  getCurrencyCodeForCountryCode,
  getCurrencySymbolFromLocalizedPrice,
  parseCurrencyParts,
  parseTypedAmount,
} from './money';

test.each([
  ['$12.34', 1234],
  ['1,250.00', 125_000],
  ['12,50', 125_000],
  ['1.005', 101], // 100.49999999999999 in floating point
  ['1.2.3', 120],
  ['abc', 0],
])('"%s" typed is %d cents', (text, cents) => {
  expect(dollarsToCents(text)).toBe(cents);
});

test.each([
  [1205, '$', {}, '$12.05'],
  [100_000, '$', {}, '$1,000.00'],
  [1200, '$', { truncateIfRound: true }, '$12'],
  [1201, '$', { truncateIfRound: true }, '$12.01'],
  [1299, '$', { truncate: true }, '$12'],
  [-500, '$', {}, '-$5.00'],
  [-500, 'R$', {}, 'R$ -5.00'],
  [-500, 'R$', { omitCurrencySymbol: true }, '-5.00'],
  [1299.5, '$', {}, '$13.00'],
  [1.1 * 100, null, {}, '1.10'],
])('%d cents with %s and %o are %s', (amount, symbol, options, text) => {
  expect(formatCurrencyAmount(amount, symbol, options)).toBe(text);
});

test.each([
  ['12.5', 12, 50],
  ['12.05', 12, 5],
  ['1,250.00', 1250, 0],
  ['.5', 0, 50],
  ['0.285', 0, 29],
  ['1.999', 2, 0],
  ['-1.999', -2, 0],
  [12.5, 12, 50],
  [null, 0, 0],
])('"%s" is %d whole units and %d hundredths', (value, currencyMajorPart, currencyMinorPart) => {
  expect(parseCurrencyParts(value)).toEqual({ currencyMajorPart, currencyMinorPart });
});

test.each([
  ['425,50', 425, 50],
  ['425,5', 425, 50],
  ['425,', 425, 0],
  ['1,250', 1250, 0],
  ['1,250.05', 1250, 5],
  ['1.250,05', 1250, 5],
  ['1.000', 1000, 0],
  ['€ 12,50', 12, 50],
  ['12,50 €', 12, 50],
  ['1 250', 1250, 0],
  ['0.5', 0, 50],
  ['٦٥٠', 650, 0],
  ['۱٬۲۵۰٫۵', 1250, 50],
])('"%s" typed as pay is %d whole units and %d hundredths', (text, currencyMajorPart, currencyMinorPart) => {
  expect(parseTypedAmount(text)).toEqual({ currencyMajorPart, currencyMinorPart });
});

test.each([
  { cents: 100_000, shorter: 100, longer: 10_000 },
  { cents: 45_000, shorter: 45, longer: 4500 },
  { cents: 45_050, shorter: 450, longer: 450 },
])('one digit less or more makes no other kind of number of $cents cents', ({ cents, shorter, longer }) => {
  const text = getAmountToEdit(cents);
  const read = (typed: string) => parseTypedAmount(typed).currencyMajorPart;
  expect([read(text.slice(0, -1)), read(`${text}0`)]).toEqual([shorter, longer]);
});

test.each([
  ['US$ 9.99', 'US$'],
  ['9,99 €', '€'],
  ['9.99', null],
])('the symbol of "%s" is %s', (price, symbol) => {
  expect(getCurrencySymbolFromLocalizedPrice(price)).toBe(symbol);
});

test('countries outside the list pay in dollars, and only listed currencies convert', () => {
  expect(['MC', 'GB', 'HR', '', null].map(getCurrencyCodeForCountryCode)).toEqual([
    'EUR',
    'GBP',
    'USD',
    'USD',
    'USD',
  ]);
  expect(convertCurrency(100, 'USD', 'EUR')).toBeCloseTo(92.4907);
  expect(convertCurrency(92.4907, 'EUR', 'USD')).toBeCloseTo(100);
  expect(convertCurrency(100, 'USD', 'constructor')).toBeNaN();
});
