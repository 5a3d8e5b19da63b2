import { isPlaceholderName } from '@/core/session/isProfileIncomplete';
import { t } from '@/core/texts/translations';
import { StaffLevel } from '@/core/vocabulary/enums';
import { AGENCY_SPECIALTY, PUBLICATION_SPECIALTY } from '@/domain/specialties/specialties';

import type { Profile } from './profile';

export function getFullNameWithoutPlaceholder(fullName: string): string | null {
  return isPlaceholderName(fullName) ? null : fullName;
}

/** The names of people whose profile was an organisation's before. */
export function isConvertedOrgTitlePlaceholder(fullName: string): boolean {
  return fullName === 'Agency Rep' || fullName === 'Brand Rep';
}

/** A name as screens show it: without the trade at its end, handles and further titles. */
export function getCleanName(
  name: string,
  specialtyName?: string | null,
  accountType?: string | null,
): string {
  let cleanName = name;
  if (specialtyName === PUBLICATION_SPECIALTY || accountType === 'publisher') {
    cleanName = cleanName.replace(/\s+magazine$/i, '');
  }
  if (specialtyName === AGENCY_SPECIALTY || accountType === 'agency') {
    cleanName = cleanName.replace(
      /(agency|model\s?management|management\s?group|management|mgmt|models)\s*$/i,
      '',
    );
  }
  cleanName = cutFrom(cutFrom(cleanName, '@'), ',');
  cleanName = cleanName.replace(/\S+/g, (word) => (word.slice(1, -1).includes('_') ? '' : word));
  return cleanName.trim() || name.trim();
}

/** The name of a profile, which says by itself what it ends in. */
export function getCleanProfileName({
  fullName,
  defaultSpecialtyName,
  organizationAccountType,
}: Pick<Profile, 'fullName' | 'defaultSpecialtyName' | 'organizationAccountType'>): string {
  return getCleanName(fullName, defaultSpecialtyName, organizationAccountType);
}

export function getFirstName(fullName: string): string {
  return fullName.trim().split(' ', 1)[0]!;
}

export function getLastName(fullName: string): string | null {
  const name = fullName.trim();
  const end = name.indexOf(' ');
  return end < 0 ? null : name.slice(end + 1);
}

/** "Jane Mary Doe" gives "Jane MD". */
export function getShortName(name: string, specialtyName?: string | null): string {
  const cleanName = getCleanName(name, specialtyName);
  const [first, ...others] = cleanName.split(/\s+/);
  return others.length > 0 ? `${first} ${others.map(getInitial).join('')}` : cleanName;
}

/** Members see who writes on behalf of the service. */
export function getFullNameWithRole({
  fullName,
  securityLevel,
}: Pick<Profile, 'fullName' | 'securityLevel'>): string {
  return securityLevel >= StaffLevel
    ? t('nameFromPelgra', { name: getFirstName(fullName) })
    : getCleanName(fullName);
}

export function sortProfileAgencies<TAgency extends Pick<Profile, 'fullName'>>(
  agencies: readonly TAgency[],
): TAgency[] {
  return [...agencies].sort((a, b) => a.fullName.localeCompare(b.fullName));
}

export function formatAgencyName(
  agencies: readonly Pick<Profile, 'fullName'>[] | null | undefined,
): string | null {
  if (!agencies?.length) return null;
  const names = sortProfileAgencies(agencies).map(({ fullName }) => getCleanName(fullName, AGENCY_SPECIALTY));
  return names.join(' | ');
}

/** "Paris, France" gives "Paris". */
export function getShortCityName(cityName: string): string {
  return cityName.replace(/,.+$/s, '');
}

/** The letters that stand for a member without a picture: "JD", or "J" for a single name. */
export function getInitials(fullName: string): string {
  const words = fullName.split(/\s+/);
  const ends = words.length > 1 ? [words[0]!, words.at(-1)!] : words;
  return ends.map(getInitial).join('').toUpperCase();
}

/** Marks that stand before a name and are no part of it. */
const SKIPPED = '<@[(';

function getInitial(word: string): string {
  const [first = '', second] = word;
  return SKIPPED.includes(first) && second ? second : first;
}

/** What follows a mark within a name is a handle or a title; a name may begin with one. */
function cutFrom(name: string, mark: string): string {
  const start = name.indexOf(mark);
  return start > 0 ? name.slice(0, start).trimEnd() : name;
}
