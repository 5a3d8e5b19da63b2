import type { Profile } from '@/features/profile/profile';

export interface Collaborator {
  readonly profile: Profile;
  /** How many works credit both. */
  readonly count: number;
}
