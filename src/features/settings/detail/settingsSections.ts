import type { ComponentType } from 'react';

import { AdminSettings } from '@/admin/settings/AdminSettings';
import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { NotificationSettings } from '@/features/notifications/settings/NotificationSettings';
import { OrgPrimaryContactSettings } from '@/features/orgs/settings/contact/OrgPrimaryContactSettings';
import { OrgPayoutSettings } from '@/features/orgs/settings/OrgPayoutSettings';
import { OrgProfileSettings } from '@/features/orgs/settings/profile/OrgProfileSettings';
import { OrgTeamSettings } from '@/features/orgs/settings/team/OrgTeamSettings';
import { ProfileSettings } from '@/features/profile-edit/settings/ProfileSettings';
import { WebsiteSettings } from '@/features/websites/settings/WebsiteSettings';

import { AccountSettings } from '../account/AccountSettings';
import { BlockingSettings } from '../blocking/BlockingSettings';

export interface SettingsSectionProps {
  /** The profile whose settings these are, with its private side. */
  readonly session: LoggedInSession;
  /** The sections of one body differ in where it opens. */
  readonly section: string;
  /** Whether the viewer is one of our team. */
  readonly isAdmin: boolean;
  /** Loads the account again, and ends once it is there. */
  readonly onRefresh: () => Promise<void>;
}

/** Behind arrows, as with screens: the menu asks what there is without loading it. */
type Sections = Readonly<Record<string, () => ComponentType<SettingsSectionProps>>>;

const creativeSections: Sections = {
  profile: () => ProfileSettings,
  measurements: () => ProfileSettings,
  'privacy-safety': () => ProfileSettings,
  'work-preferences': () => ProfileSettings,
  website: () => WebsiteSettings,
  account: () => AccountSettings,
  notifications: () => NotificationSettings,
  blocking: () => BlockingSettings,
  admin: () => AdminSettings,
};

const organizationSections: Sections = {
  website: () => WebsiteSettings,
  profile: () => OrgProfileSettings,
  branding: () => OrgProfileSettings,
  links: () => OrgProfileSettings,
  team: () => OrgTeamSettings,
  'primary-contact': () => OrgPrimaryContactSettings,
  payouts: () => OrgPayoutSettings,
  blocking: () => BlockingSettings,
  notifications: () => NotificationSettings,
  admin: () => AdminSettings,
};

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
