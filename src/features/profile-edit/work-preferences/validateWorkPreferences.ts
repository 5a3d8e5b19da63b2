import type { WorkPreferenceSettings } from '@/domain/profile/workPreferences';

/** What is wrong with the settings: who counts by the hour or the day has to say how much. */
export function validateWorkPreferences({ paidProjects, rateType, rate }: WorkPreferenceSettings): {
  readonly rate?: true;
} {
  const needsRate = paidProjects && (rateType === 'hourly' || rateType === 'daily');
  return needsRate && (!rate || Number(rate) < 0) ? { rate: true } : {};
}
