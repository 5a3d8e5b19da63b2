import { t } from '@/core/texts/translations';
import { OrganizationAccountTypes } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { isPhotographyBusiness, isTalentAgencySpecialty } from '@/domain/specialties/specialties';

/** What members may want here, in the order of the choices. */
export const creativeGoals = [
  'buildPortfolio',
  'findPeopleToWorkWith',
  'getHiredForJobs',
  'findAnAgency',
  'getPublished',
  'getInspiredByOthersWork',
] as const;
export const talentAgencyGoals = [
  'scoutTalent',
  'secureBookingsForTalent',
  'getTalentPublished',
  'enhanceAgencyBrandReputation',
] as const;
export const prAgencyGoals = [
  'findNewClients',
  'getMyClientsPublished',
  'findTeamsForMyClients',
  'enhanceAgencyBrandReputation',
] as const;
export const brandGoals = [
  'connectWithStylistsAndShowrooms',
  'findTeamsToShootContent',
  'getPublished',
  'increaseExposureForMyBrand',
] as const;
export const publisherGoals = [
  'acceptPhotographySubmissions',
  'getPitchesFromAgencies',
  'workWithPRAgencies',
  'workWithModelingAgencies',
  'workWithBrands',
] as const;
export const businessGoals = [
  'findTeamsToShootContent',
  'getPublished',
  'increaseExposureForMyBrand',
  'getHeadshots',
] as const;
const photographyBusinessGoals = creativeGoals;

type CreativeGoal = (typeof creativeGoals)[number];

export type OfferedGoal =
  | CreativeGoal
  | (typeof talentAgencyGoals)[number]
  | (typeof prAgencyGoals)[number]
  | (typeof brandGoals)[number]
  | (typeof publisherGoals)[number]
  | (typeof businessGoals)[number];

/** The tab of the same name has capitals. */
export const getGoalLabel = (goal: OfferedGoal): string =>
  t(goal === 'getPublished' ? 'getPublishedRegularCase' : goal);

/** The goals that are offered to this kind of profile. */
export function getGoalsForProfile(
  accountType: Profile['organizationAccountType'] | 'creative',
  specialty?: string | null,
): readonly OfferedGoal[] {
  if (!accountType || accountType === 'creative') return creativeGoals;
  if (accountType === OrganizationAccountTypes.Agency) {
    return specialty && isTalentAgencySpecialty(specialty) ? talentAgencyGoals : prAgencyGoals;
  }
  if (isPhotographyBusiness(accountType, specialty)) return photographyBusinessGoals;
  if (accountType === OrganizationAccountTypes.Brand) return brandGoals;
  return accountType === OrganizationAccountTypes.Publisher ? publisherGoals : businessGoals;
}
