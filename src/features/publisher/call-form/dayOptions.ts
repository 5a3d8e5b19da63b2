import { t } from '@/core/texts/translations';

/** Choices of a number of days. A number that the call already has is one of them. */
export function getDayOptions(days: readonly number[], current?: unknown) {
  const isOffered = typeof current !== 'number' || current === 0 || days.includes(current);
  const offered = isOffered ? days : [...days, current].sort((a, b) => a - b);
  return offered.map((numDays) => ({ value: numDays, label: t('numDays', { numDays }) }));
}

/** The same for a choice that may still be open: then the first number must not look like the chosen one. */
export const getOpenDayOptions = (chosen: number | null, ...offered: Parameters<typeof getDayOptions>) => [
  ...(chosen ? [] : [{ value: null, label: t('selectAnOption'), disabled: true }]),
  ...getDayOptions(...offered),
];
