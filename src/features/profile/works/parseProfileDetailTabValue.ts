import { parseProfileWorkType, type ProfileWorkType } from '@/features/feed/sources/profileWorkCollection';

/** The tab that a profile's address names; the first one for anything else. */
export function parseProfileDetailTabValue(value: unknown): ProfileWorkType {
  return parseProfileWorkType(typeof value === 'string' ? value : null);
}
