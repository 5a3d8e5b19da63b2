import type { TextKey } from '@/core/texts/translations';
import { t } from '@/core/texts/translations';
import type { ThemeColors } from '@/ui/theme/palette';

/** How hard it is to get in where this many percent of the submissions are accepted. */
export function getAcceptanceLabel(percent: number): TextKey {
  if (percent < 20) return 'highlySelective';
  if (percent < 40) return 'selective';
  return percent < 60 ? 'moderatelySelective' : 'notSelective';
}

export function getAcceptanceColor(percent: number, colors: ThemeColors): string {
  if (percent > 80) return colors.primaryGradDramaticEnd;
  if (percent > 50) return colors.primaryGradMutedEnd;
  return percent > 40 ? colors.primaryGradMutedStart : colors.primaryGradDramaticStart;
}

/** The figure of a small tile: next to nothing counts as no answer. */
export function formatTilePercent(percent: number): string {
  return percent > 1 ? `${Math.round(percent)}%` : t('notApplicable');
}

export function formatPercent(percent: number): string {
  return percent > 0 ? `${parseStat(percent)}%` : t('notApplicable');
}

export function parseStat(percent: number): string {
  return percent > 0 ? String(Math.round(percent)) : t('notApplicable');
}

/** Where a publisher stands among all, in steps of ten; nobody is the very first or last. */
export function getClampedPercentile(rank: number): number {
  const percentile = Math.trunc(Math.round(rank * 1000) / 10);
  return Math.min(90, Math.max(10, percentile - (percentile % 10)));
}

export function getStandingText(rank: number): string {
  const percentile = getClampedPercentile(rank);
  return percentile > 50
    ? t('topPercent', { percent: 100 - percentile })
    : t('bottomPercent', { percent: percentile });
}
