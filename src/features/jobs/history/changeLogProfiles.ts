import type { JobPost } from '@/domain/jobs/jobPost';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { PSEUDO_PELGRA_PROFILE } from '@/domain/profile/pseudoProfiles';

/** In whose name something was done on the client's side: our own team acts for itself. */
export function getActingClient({ posterProfile }: Pick<JobPost, 'posterProfile'>, editor: Profile): Profile {
  return isStaffAdmin(editor) || isPelgraOrgProfile(editor) ? PSEUDO_PELGRA_PROFILE : posterProfile;
}
