import type { Profile } from '@/domain/profile/profile';

import { simplify } from '../simplify';

interface SearchedNames {
  readonly fullName: string;
  /** What somebody is called in addresses, here and on Instagram. */
  readonly usernames: readonly string[];
  /** The name, the trade, which may be asked for in the plural, and the city. */
  readonly text: string;
}

const known = new WeakMap<Profile, SearchedNames>();

/** What searches know a profile by, worked out once. */
export function getSearchedNames(profile: Profile): SearchedNames {
  const names = known.get(profile) ?? readNames(profile);
  known.set(profile, names);
  return names;
}

function readNames(profile: Profile): SearchedNames {
  const { fullName, slug, instagramUrl, defaultSpecialtyName: trade, cityName } = profile;
  const trades = trade && `${trade} ${trade.replace(/y$/, 'ie')}s`;
  const instagramName = instagramUrl?.split('/').findLast(Boolean) ?? ''; // what its address ends with
  return {
    fullName: simplify(fullName),
    usernames: [slug, instagramName].map(simplify),
    text: simplify(`${fullName} ${trades} ${cityName ?? ''}`),
  };
}
