/** The jobs that a member hears of, and how. One interval holds for both ways. */
export interface ProfileJobPostDigest {
  readonly digestSendIntervalHours?: number | null;
  readonly emailEnabled: boolean;
  readonly pushEnabled: boolean;
}

export const JOB_POST_DIGEST_INTERVALS = [
  { value: 'every_three_days', hours: 72, labelKey: 'everyThreeDays' },
  { value: 'daily', hours: 24, labelKey: 'onePerDay' },
  { value: 'four_per_day', hours: 6, labelKey: 'fourPerDay' },
  { value: 'immediately', hours: 0, labelKey: 'immediately' },
] as const;

export type JobPostDigestSendInterval = (typeof JOB_POST_DIGEST_INTERVALS)[number]['value'];

/** Null for an interval that nobody can choose. */
export function getDigestInterval({
  digestSendIntervalHours: hours,
}: Pick<ProfileJobPostDigest, 'digestSendIntervalHours'>): JobPostDigestSendInterval | null {
  if (hours === undefined) return 'immediately';
  return JOB_POST_DIGEST_INTERVALS.find((interval) => interval.hours === hours)?.value ?? null;
}
