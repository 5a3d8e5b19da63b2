import type { ComponentType } from 'react';

import type { OfferedGoal } from '@/features/profile-edit/goals/profileGoals';

import { GoalIconBuildPortfolio } from './drawings/GoalIconBuildPortfolio';
import { GoalIconFindAgency } from './drawings/GoalIconFindAgency';
import { GoalIconFindPeople } from './drawings/GoalIconFindPeople';
import { GoalIconGetHired } from './drawings/GoalIconGetHired';
import { GoalIconGetInspired } from './drawings/GoalIconGetInspired';
import { GoalIconGetPublished } from './drawings/GoalIconGetPublished';
import { GoalIconIncreaseExposure } from './drawings/GoalIconIncreaseExposure';

/** Goals of one kind share a drawing. */
export const GOAL_ICONS: Readonly<Record<OfferedGoal, ComponentType>> = {
  buildPortfolio: GoalIconBuildPortfolio,
  findPeopleToWorkWith: GoalIconFindPeople,
  getHiredForJobs: GoalIconGetHired,
  findAnAgency: GoalIconFindAgency,
  getPublished: GoalIconGetPublished,
  getInspiredByOthersWork: GoalIconGetInspired,

  scoutTalent: GoalIconFindPeople,
  secureBookingsForTalent: GoalIconGetHired,
  getTalentPublished: GoalIconGetPublished,
  enhanceAgencyBrandReputation: GoalIconFindAgency,
  findNewClients: GoalIconFindPeople,
  getMyClientsPublished: GoalIconGetPublished,
  findTeamsForMyClients: GoalIconFindPeople,
  connectWithStylistsAndShowrooms: GoalIconFindAgency,
  increaseExposureForMyBrand: GoalIconIncreaseExposure,
  findTeamsToShootContent: GoalIconFindPeople,
  acceptPhotographySubmissions: GoalIconGetPublished,
  getPitchesFromAgencies: GoalIconFindAgency,
  workWithPRAgencies: GoalIconGetHired,
  workWithModelingAgencies: GoalIconGetHired,
  workWithBrands: GoalIconGetHired,
  getHeadshots: GoalIconBuildPortfolio,
};
