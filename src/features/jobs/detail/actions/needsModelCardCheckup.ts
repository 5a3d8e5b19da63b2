import { countMeasurements } from '@/domain/measurements/measurements';
import { shouldShowProfileModelCard } from '@/domain/measurements/modelCard';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';

const CHECKUP_INTERVAL_MS = 180 * 86_400_000;

/** Clients go by a model's card: it is to be complete and of this half-year. */
export function needsModelCardCheckup(
  profile: Profile,
  { measurements, digitals }: Pick<ProfileDetail, 'measurements' | 'digitals'>,
): boolean {
  if (!shouldShowProfileModelCard(profile, null)) return false;
  const lastCheckup = measurements?.dateLastCheckup;
  return (
    countMeasurements(measurements, profile.gender) === 0 ||
    !digitals?.length ||
    !lastCheckup ||
    Date.now() - lastCheckup > CHECKUP_INTERVAL_MS
  );
}
