import { getOwn } from '@/core/store/keyedRecord';
import { formatNumber, toPlainDigits } from '@/core/texts/strings';

export const DEFAULT_CURRENCY_CODE = 'USD';
export const USD_SYMBOL = '$';

const EURO_COUNTRIES = 'AD AT BE CY EE FI FR DE GR IE IT LV LT LU MT MC NL PT SM SK SI ES VA';

/** `perDollar` serves rough conversions and is never updated. */
const CURRENCIES = {
  USD: { symbol: USD_SYMBOL, perDollar: 1, countries: 'US' },
  GBP: { symbol: '£', perDollar: 0.771055, countries: 'GB' },
  CAD: { symbol: '$', perDollar: 1.389571, countries: 'CA' },
  EUR: { symbol: '€', perDollar: 0.924907, countries: EURO_COUNTRIES },
  RUB: { symbol: '₽', perDollar: 97.699603, countries: 'RU' },
  AUD: { symbol: '$', perDollar: 1.519454, countries: 'AU' },
  HKD: { symbol: '$', perDollar: 7.7719, countries: 'HK' },
  MXN: { symbol: '$', perDollar: 19.994575, countries: 'MX' },
  ARS: { symbol: '$', perDollar: 987.483015, countries: 'AR' },
  INR: { symbol: '₹', perDollar: 84.07455, countries: 'IN' },
  BRL: { symbol: 'R$', perDollar: 5.7019, countries: 'BR' },
  JPY: { symbol: '¥', perDollar: 153.26421429, countries: 'JP' },
  PLN: { symbol: 'zł', perDollar: 4.023277, countries: 'PL' },
  UAH: { symbol: '₴', perDollar: 41.357254, countries: 'UA' },
  BYN: { symbol: 'Br', perDollar: 3.270781, countries: 'BY' },
  ILS: { symbol: '₪', perDollar: 3.73392, countries: 'IL' },
  ZAR: { symbol: 'R', perDollar: 17.694876, countries: 'ZA' },
};

export function getCurrencyCodeOptions(): { value: string; label: string }[] {
  return Object.entries(CURRENCIES).map(([code, { symbol }]) => ({
    value: code,
    label: `${code} ${symbol}`,
  }));
}

export function getCurrencyCodeForCountryCode(countryCode: string | null | undefined): string {
  const entry = Object.entries(CURRENCIES).find(([, { countries }]) =>
    countries.split(' ').some((country) => country === countryCode),
  );
  return entry?.[0] ?? DEFAULT_CURRENCY_CODE;
}

/** Not rounded; NaN for a currency that members can't choose. */
export function convertCurrency(amount: number, fromCode: string, toCode: string): number {
  const getRate = (code: string) => getOwn(CURRENCIES, code)?.perDollar ?? NaN;
  return (amount / getRate(fromCode)) * getRate(toCode);
}

/** Reads what a member typed: "$12.34" is 1234. A comma groups digits and is never a decimal point. */
export function dollarsToCents(text: string): number {
  return Math.round(dropFloatNoise(parseFloat(keepNumber(text)) * 100)) || 0;
}

/** An amount in cents, with a fraction of a cent counted as a whole one. */
export function parseCents(amount: number): { dollars: number; cents: number; negative: boolean } {
  const exact = dropFloatNoise(amount);
  const cents = Math.ceil(Math.abs(exact));
  return { dollars: Math.floor(cents / 100), cents: cents % 100, negative: exact < 0 };
}

interface CurrencyFormat {
  readonly truncate?: boolean;
  /** Leaves the cents out where there are none. */
  readonly truncateIfRound?: boolean;
  readonly omitCurrencySymbol?: boolean;
}

/** 1205 is "$12.05" or "R$ 12.05". */
export function formatCurrencyAmount(
  amount: number,
  symbol?: string | null,
  { truncate, truncateIfRound, omitCurrencySymbol }: CurrencyFormat = {},
): string {
  const { dollars, cents, negative } = parseCents(amount);
  const sign = negative ? '-' : '';
  const shownSymbol = omitCurrencySymbol || !symbol ? '' : symbol;
  const start = shownSymbol.length > 1 ? `${shownSymbol} ${sign}` : `${sign}${shownSymbol}`;
  const end = truncate || (truncateIfRound && cents === 0) ? '' : `.${String(cents).padStart(2, '0')}`;
  return `${start}${formatNumber(dollars)}${end}`;
}

/** How job payments carry an amount: 12.5 is 12 whole units and 50 hundredths. */
export function parseCurrencyParts(value: string | number | null | undefined): {
  currencyMajorPart: number;
  currencyMinorPart: number;
} {
  const [whole = '', fraction = ''] = keepNumber(String(value || 0)).split('.');
  const major = parseInt(whole, 10) || 0;
  const [digits = ''] = /^\d*/.exec(fraction) ?? [];
  const minor = Math.round(Number(digits.slice(0, 3).padEnd(3, '0')) / 10);
  return minor < 100
    ? { currencyMajorPart: major, currencyMinorPart: minor }
    : { currencyMajorPart: whole.startsWith('-') ? major - 1 : major + 1, currencyMinorPart: 0 };
}

/** Reads what a member typed as pay. */
export function parseTypedAmount(text: string): ReturnType<typeof parseCurrencyParts> {
  return parseCurrencyParts(tidyTypedAmount(text));
}

/**
 * An amount in cents as its field begins with it. It has no commas and no closing zeros: one digit less or more would make
 * another number of "1,000" and "450.00".
 */
export const getAmountToEdit = (cents: number): string => (cents ? String(cents / 100) : '');

const GROUPED_THOUSANDS = /^-?[1-9]\d{0,2}([.,]\d{3})+$/;

/**
 * A typed amount with a point before its hundredths and no other separator. Many keyboards have a comma in place of the
 * point: "425,50" must not become a bid of 42,550. And money has no thousandths: "1.000" is a thousand.
 */
export function tidyTypedAmount(text: string): string {
  const typed = toPlainDigits(text).replace(/[^\d.,-]/g, '');
  if (GROUPED_THOUSANDS.test(typed)) return typed.replace(/[.,]/g, '');
  const [, whole, hundredths] = /^(.*),(\d{0,2})$/.exec(typed) ?? [];
  return keepNumber(whole === undefined ? typed : `${whole.replace(/\./g, '')}.${hundredths}`);
}

/** "US$" of "US$ 9.99", "€" of "9,99 €". */
export function getCurrencySymbolFromLocalizedPrice(text: string): string | null {
  const start = text.replace(/[\d.\-\s,]+$/, '');
  return (start === text ? text.replace(/^[\d.\-\s,]+/, '') : start).trim() || null;
}

function keepNumber(text: string): string {
  return text.replace(/[^\d.-]/g, '');
}

/** 1.1 × 100 is 110.00000000000001, which must not count as more than 110. */
function dropFloatNoise(value: number): number {
  return Number(value.toFixed(6));
}
