import type { ComponentType } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { NotificationSettings } from '@/features/notifications/settings/NotificationSettings';
import { ProfileSettings } from '@/features/profile-edit/settings/ProfileSettings';
import type { Profile } from '@/features/profile/profile';

import { AccountSettings } from '../account/AccountSettings';

export interface SettingsSectionProps {
  /** The profile whose settings these are, with its private side. */
  readonly session: LoggedInSession;
  /** The sections of one body differ in where it opens. */
  readonly section: string;
  /** Whether the viewer is one of our team. */
  readonly isAdmin: boolean;
  readonly onRefresh: () => void;
}

/** Behind arrows, as with screens: the menu asks what there is without loading it. */
type Sections = Readonly<Record<string, () => ComponentType<SettingsSectionProps>>>;

const creativeSections: Sections = {
  profile: () => ProfileSettings,
  measurements: () => ProfileSettings,
  'privacy-safety': () => ProfileSettings,
  'work-preferences': () => ProfileSettings,
  account: () => AccountSettings,
  notifications: () => NotificationSettings,
};

const organizationSections: Sections = { notifications: () => NotificationSettings };

type Account = Pick<Profile, 'profileType'>;

const getSections = ({ profileType }: Account) =>
  profileType === 'organization' ? organizationSections : creativeSections;

export function hasSettingsSection(profile: Account, section: string): boolean {
  return Object.hasOwn(getSections(profile), section);
}

/** The body of a section, if this kind of profile has it. */
export function getSettingsSection(profile: Account, section: string) {
  return hasSettingsSection(profile, section) ? getSections(profile)[section]!() : null;
}
