import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';

/** A photographer whose profile is complete. */
export const ana: Profile = {
  id: 7,
  slug: 'ana',
  fullName: 'Ana Prado',
  securityLevel: 30,
  profileLevel: 'basic',
  profileType: 'creative',
  defaultSpecialtyName: 'Photographer',
  cityName: 'Lisbon, Portugal',
  gender: 'unspecified',
  headshotUuid: null,
  heroUuid: null,
  instagramUrl: null,
  privacyLevel: 'public',
};

export function createSession(profile: Partial<Profile> = {}): LoggedInSession {
  return { profile: { ...ana, ...profile }, detail: {}, account: { email: 'ana@example.com' } };
}
