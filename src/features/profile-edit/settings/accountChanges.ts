import type { LoggedInSession } from '@/core/session/session';
import type { Profile, ProfileAccount, ProfileDetail } from '@/features/profile/profile';

/** What was saved, as the next answer of the service will show it. */
export interface AccountChanges {
  readonly profile?: Partial<Profile>;
  readonly detail?: Partial<ProfileDetail>;
  readonly account?: Partial<ProfileAccount>;
}

export interface SettingsGroupProps {
  readonly session: LoggedInSession;
  /** Loads the account again. Until it is there, the form shows and sends on what was saved. */
  readonly onRefresh: (saved?: AccountChanges) => void;
}

export const addChanges = (earlier: AccountChanges, later: AccountChanges): AccountChanges => ({
  profile: { ...earlier.profile, ...later.profile },
  detail: { ...earlier.detail, ...later.detail },
  account: { ...earlier.account, ...later.account },
});

export const applyChanges = (session: LoggedInSession, changes: AccountChanges): LoggedInSession => ({
  ...session,
  profile: { ...session.profile, ...changes.profile },
  detail: { ...session.detail, ...changes.detail },
  account: { ...session.account, ...changes.account },
});
