import type { ComponentType } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { NotificationSettings } from '@/features/notifications/settings/NotificationSettings';
import { ProfileSettings } from '@/features/profile-edit/settings/ProfileSettings';
import type { Profile } from '@/features/profile/profile';

export interface SettingsSectionProps {
  /** The profile whose settings these are, with its private side. */
  readonly session: LoggedInSession;
  /** The sections of one body differ in where it opens. */
  readonly section: string;
  /** Whether the viewer is one of our team. */
  readonly isAdmin: boolean;
  readonly onRefresh: () => void;
}

type Sections = Readonly<Record<string, ComponentType<SettingsSectionProps>>>;

const creativeSections: Sections = {
  profile: ProfileSettings,
  measurements: ProfileSettings,
  'privacy-safety': ProfileSettings,
  'work-preferences': ProfileSettings,
  notifications: NotificationSettings,
};

const organizationSections: Sections = { notifications: NotificationSettings };

/** The body of a section, if this kind of profile has it. */
export function getSettingsSection({ profileType }: Pick<Profile, 'profileType'>, section: string) {
  const sections = profileType === 'organization' ? organizationSections : creativeSections;
  return Object.hasOwn(sections, section) ? sections[section]! : null;
}
