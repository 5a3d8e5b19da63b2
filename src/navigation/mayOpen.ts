import { mayActFor } from '@/core/session/managedProfiles';
import { isLoggedIn, type Session } from '@/core/session/session';
import { StaffLevel } from '@/core/vocabulary/enums';

import type { RouteName, RouteRecord } from './routeNames';

const OWN = { of: 'slug' } as const;
const MAGAZINE = { of: 'orgSlug' } as const;
const STAFF = { of: null } as const;

/** The screens that are not for everybody: they belong to the profile that a parameter names, or to our team. */
const OWNERS: Partial<Record<RouteName, typeof OWN | typeof MAGAZINE | typeof STAFF>> = {
  inbox: OWN,
  'inbox-other': OWN,
  conversation: OWN,
  submission: OWN,
  submit: OWN,
  'submission-received': OWN,
  'submission-admin': OWN,
  'settings-list': OWN,
  'settings-detail': OWN,
  'add-work': OWN,
  invite: OWN,
  'invite-team': OWN,
  'model-checkup': OWN,
  'hiring-preferences': OWN,
  'pro-setup': OWN,
  website: OWN,
  'website-preview': OWN,
  'website-analytics': OWN,
  'business-info-setup': OWN,
  'links-setup': OWN,
  'logo-setup': OWN,
  'subscription-commission-program': OWN,
  'request-delete': OWN,
  'add-category': MAGAZINE,
  'edit-category': MAGAZINE,
  'add-publication': MAGAZINE,
  'edit-publication': STAFF,
  'member-jobs': STAFF,
  admin: STAFF,
  'merge-profiles': STAFF,
};

/** What stands for the viewer's own slug in an address. */
const VIEWER_NAMES: readonly unknown[] = [undefined, null, '', 'my', 'inbox'];

export type Target = Pick<RouteRecord, 'routeName' | 'params'>;

/** Whether it depends on who asks. */
export const isForSome = ({ routeName }: Target): boolean => OWNERS[routeName] !== undefined;

/** Whether it is a tool of our team: to others there is nothing. */
export const isForStaff = (routeName: string): boolean => OWNERS[routeName as RouteName] === STAFF;

/** Whether this very person may go there. Links, cards and menus ask before they offer it. */
export function mayOpen({ routeName, params }: Target, session: Session | null): boolean {
  const owner = OWNERS[routeName];
  if (!owner) return true;
  if (!isLoggedIn(session)) return false;
  if (owner.of === null) return session.profile.securityLevel >= StaffLevel;
  const slug = params?.[owner.of];
  return VIEWER_NAMES.includes(slug) || mayActFor(session, String(slug));
}
