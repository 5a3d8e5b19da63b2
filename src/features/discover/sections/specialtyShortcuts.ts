import { type CityInfo, getCitySearchParams } from '@/domain/places/cities';
import {
  getSpecialtyPlural,
  isAgencySpecialty,
  PUBLICATION_EDITOR_SPECIALTY,
} from '@/domain/specialties/specialties';
import { getFindPeopleRoute } from '@/navigation/routeHelpers';

/** Those whom people meet in person to work with. */
const LOCAL_SPECIALTIES = ['Model', 'Photographer', 'Makeup Artist', 'Hair Stylist'];
const WHERE_THERE_IS_ROOM = ['Makeup Artist', 'Hair Stylist'];

const isLocalPreferredSpecialty = (specialtyName: string) => LOCAL_SPECIALTIES.includes(specialtyName);

interface Seeker {
  readonly viewerSpecialtyName: string | null;
  /** Of the organisation that the viewer represents. */
  readonly orgSpecialtyName: string | null;
  readonly isMobile: boolean;
}

/** Whom somebody looks for most, by what they do themselves. */
export function getSpecialtyShortcuts({ viewerSpecialtyName, orgSpecialtyName, isMobile }: Seeker) {
  const first = isAgencySpecialty(orgSpecialtyName)
    ? ['Model', PUBLICATION_EDITOR_SPECIALTY, 'Photographer']
    : viewerSpecialtyName === 'Model'
      ? ['Photographer', 'Model', 'Wardrobe Stylist']
      : ['Model', 'Photographer', 'Wardrobe Stylist'];
  return [...first, ...(isMobile ? [] : WHERE_THERE_IS_ROOM)].map((value) => ({
    value,
    label: getSpecialtyPlural(value),
  }));
}

export function getSpecialtySearchRoute(specialtyName: string, city: CityInfo | null) {
  const area =
    city && isLocalPreferredSpecialty(specialtyName) ? { ...getCitySearchParams(city), nearYou: true } : {};
  return getFindPeopleRoute({ specialtyName, ...area });
}
