import { parseProfileWorkType, type ProfileWorkType } from '@/domain/works/profileWorkCollection';

/** The tab that a profile's address names; the first one for anything else. */
export function parseProfileDetailTabValue(value: unknown): ProfileWorkType {
  return parseProfileWorkType(typeof value === 'string' ? value : null);
}
