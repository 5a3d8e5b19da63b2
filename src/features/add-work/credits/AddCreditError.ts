import type { Profile } from '@/domain/profile/profile';

/** The service does not let the member credit this person. */
export class AddCreditError extends Error {
  override readonly name = 'AddCreditError';
  readonly profile: Profile;

  constructor(message: string, profile: Profile) {
    super(`Not allowed to add credit: ${message}`);
    this.profile = profile;
  }
}
