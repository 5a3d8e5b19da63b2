import type { Collaborator } from '@/domain/profile/collaborator';
import type { Profile, ProfileEmail } from '@/domain/profile/profile';
import type { ProfileDupeReport } from '@/features/profile/profileDupe';

import type { AdminModeProfileInfo } from '../profiles/info/adminModeProfileInfo';

/** Two profiles side by side: the source goes into the destination. */
export interface MergeComparison {
  readonly source: Profile;
  readonly destination: Profile;
  readonly sourceAdminInfo: AdminModeProfileInfo;
  readonly destAdminInfo: AdminModeProfileInfo;
  readonly sourceCollabs: readonly Collaborator[];
  readonly destCollabs: readonly Collaborator[];
  /** Null while it is asked for the other direction. */
  readonly report: ProfileDupeReport | null;
  /** What the kept profile will have, from either side. */
  readonly defaultEmail: ProfileEmail | null;
  readonly setDefaultEmail: (email: ProfileEmail) => void;
}

/** One fact about one of the two. */
export interface ColumnProps extends MergeComparison {
  readonly isKept: boolean;
  readonly profile: Profile;
  readonly adminInfo: AdminModeProfileInfo;
}
