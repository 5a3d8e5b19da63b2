import type { Profile } from '@/domain/profile/profile';

export type Resident = Pick<Profile, 'cityName' | 'detail'>;

/** Old profiles know only the name of their city. */
export function isSameCountry(first: Resident, second: Resident): boolean {
  const [country, otherCountry] = [first.detail?.city?.country, second.detail?.city?.country];
  if (country && otherCountry) return country === otherCountry;
  return Boolean(
    first.cityName && second.cityName && getLastPart(first.cityName) === getLastPart(second.cityName),
  );
}

/** "France" of "Paris, France". */
export const getLastPart = (name: string) => name.slice(name.lastIndexOf(',') + 1).trim();
