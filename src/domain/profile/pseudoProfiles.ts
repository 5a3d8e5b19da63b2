import { ApprovedLevel } from '@/core/vocabulary/enums';

import type { Profile } from './profile';
import { PELGRA_PROFILE_NAME, PELGRA_PROFILE_SLUG } from './profileRules';

/** Stands in where the service itself speaks or acts. */
export const PSEUDO_PELGRA_PROFILE: Profile = {
  id: 0,
  fullName: PELGRA_PROFILE_NAME,
  slug: PELGRA_PROFILE_SLUG,
  notable: true,
  defaultSpecialtyName: '',
  cityName: '',
  securityLevel: ApprovedLevel,
  profileLevel: 'basic',
  profileType: 'organization',
  heroUuid: null,
  headshotUuid: null,
  gender: 'unspecified',
  instagramUrl: null,
  privacyLevel: 'public',
};

/** The same for a member of the staff. */
export const PSEUDO_DOVRIN_PROFILE: Profile = {
  ...PSEUDO_PELGRA_PROFILE,
  fullName: 'Dovrin from Pelgra',
  slug: 'dovrin',
  headshotUuid: '00000001-0001-4000-8000-000000000000',
};
