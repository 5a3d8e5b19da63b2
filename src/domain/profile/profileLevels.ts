import { ucFirst } from '@/core/texts/strings';
import { type ProfileLevel, profileLevels, type ProfileType } from '@/core/vocabulary/enums';

import { parseOrgAccountType } from './profileRules';

/** Orders the posters of jobs, lowest first. */
export function getProfileLevelSortOrder(accountType: string | null | undefined, level: string): number {
  if (level === 'basic') return 1000;
  const firstOfType = accountType === 'creative' ? 4 : accountType === 'publisher' ? 2 : 0;
  return level === 'elite' ? firstOfType : firstOfType + 1;
}

/** The name of another member's level, for badges. The early "founding" level counts as "pro". */
export function getShortSubscriptionPlanName(level: string, accountType: string | null | undefined): string {
  const isCreative = accountType === 'creative';
  if (level === 'elite') return isCreative ? 'ELITE' : 'Elite';
  if (level === 'pro' || level === 'founding') return isCreative ? 'PRO' : 'Premium';
  return 'Basic';
}

export function getFullSubscriptionPlanName(level: string, accountType: string | null | undefined): string {
  const orgType = parseOrgAccountType(accountType);
  if (!orgType) {
    const name = getShortSubscriptionPlanName(level, 'creative');
    return name === 'Basic' ? name : `Pelgra ${name}`;
  }
  // Of the organisations only publishers have more than one paid level.
  const ownLevel = orgType === 'publisher' || level === 'pro' ? level : 'basic';
  return `${getShortSubscriptionPlanName(ownLevel, orgType)} ${ucFirst(orgType)}`;
}

export function getAllProfileLevelOptions(
  profileType?: ProfileType | null,
): { value: ProfileLevel; label: string }[] {
  const accountType = profileType === 'organization' ? 'publisher' : 'creative';
  return profileLevels
    .filter((level) => profileType !== 'organization' || level !== 'founding')
    .map((level) => ({
      value: level,
      label: profileType ? getShortSubscriptionPlanName(level, accountType) : level,
    }));
}
