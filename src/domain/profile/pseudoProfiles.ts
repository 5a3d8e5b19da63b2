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
