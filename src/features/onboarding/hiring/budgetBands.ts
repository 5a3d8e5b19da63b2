import { formatNumber } from '@/core/texts/strings';
import {
  convertCurrency,
  DEFAULT_CURRENCY_CODE,
  getCurrencyCodeForCountryCode,
  getCurrencyCodeOptions,
} from '@/domain/money/money';
import type { HiringPreferences, ProfileDetail } from '@/domain/profile/profile';

const DOLLAR_AMOUNTS = [5000, 1500, 500, 0];

interface BudgetBand {
  /** Where the band begins. */
  readonly amount: number;
  readonly label: string;
}

/** The currency that a member chose, or that of where they live. */
export function getBudgetCurrency(
  { currencyCode }: Pick<HiringPreferences, 'currencyCode'>,
  { city }: Pick<ProfileDetail, 'city'>,
): string {
  const code = currencyCode || getCurrencyCodeForCountryCode(city?.country);
  return getCurrencyCodeOptions().some(({ value }) => value === code) ? code : DEFAULT_CURRENCY_CODE;
}

/** What members may pay for a project, the highest band first. */
export function getBudgetBands(currencyCode: string): BudgetBand[] {
  const currency = getCurrencyCodeOptions().find(({ value }) => value === currencyCode)?.label ?? '';
  const amounts = DOLLAR_AMOUNTS.map((amount) =>
    currencyCode === DEFAULT_CURRENCY_CODE
      ? amount
      : roundToHundred(convertCurrency(amount, DEFAULT_CURRENCY_CODE, currencyCode)),
  );

  return amounts.map((amount, index) => {
    const above = amounts[index - 1];
    if (above === undefined) return { amount, label: `${currency}${formatNumber(amount)} or more` };
    if (amount === 0) return { amount, label: `Less than ${currency}${formatNumber(above)}` };
    return { amount, label: `${currency}${formatNumber(amount)}–${formatNumber(above - 1)}` };
  });
}

const roundToHundred = (amount: number) => Math.round(amount / 100) * 100;
