import { formatLocaleDate } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { formatPrice, getListPrice, getReducedPrice } from '@/features/submit/pricing/optionPrices';

import { getActiveAndRetiredPricingOptions } from '../../pricingOptionRules';
import type { SubmissionCategory } from '../../submissionCategory';

const HOURS = 24;

interface CallFact {
  readonly label: string;
  /** Null while it is not known. */
  readonly value: string | null;
}

/** What decides for most members whether they submit: how much work, until when, for how much, how long to wait. */
export function getCallFacts(call: SubmissionCategory): CallFact[] {
  const { closeDate, minImages, maxImages } = call;
  const counts = [minImages, maxImages].filter(Boolean);
  return [
    { label: t('photosWanted'), value: counts.length > 0 ? String(joinRange(counts)) : t('none') },
    {
      label: t('deadline'),
      value: closeDate ? formatLocaleDate(closeDate, { month: 'short', day: 'numeric' }) : t('none'),
    },
    ...getOptionFacts(call),
  ];
}

function getOptionFacts({ id, pricingOptions, autoRejectDays }: SubmissionCategory): CallFact[] {
  const [options] = getActiveAndRetiredPricingOptions(pricingOptions ?? [], id);
  if (options.length === 0) {
    return [
      { label: t('submissionFee'), value: null },
      { label: t('decisionDate'), value: null },
    ];
  }
  const prices = options.map((option) => getReducedPrice(option) ?? getListPrice(option));
  const days = options.map(({ decisionTimeframeHours }) =>
    decisionTimeframeHours ? Math.ceil(decisionTimeframeHours / HOURS) : autoRejectDays,
  );
  return [
    { label: t('submissionFee'), value: describePrices(Math.min(...prices), Math.max(...prices)) },
    { label: t('decisionDate'), value: t('daysLong', { count: joinRange(days) }) },
  ];
}

/** Beside another price there is no room for cents; nobody pays more than they were told. */
function describePrices(lowest: number, highest: number): string {
  if (lowest === highest) return formatPrice(lowest);
  return [lowest, highest].map((price) => formatPrice(Math.ceil(price))).join('–');
}

function joinRange(values: readonly number[]): string | number {
  const [from, to] = [Math.min(...values), Math.max(...values)];
  return from === to ? from : `${from}–${to}`;
}
