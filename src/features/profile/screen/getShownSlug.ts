import { getDefaultOrgForRep, getManagedOrgBySlug } from '@/core/session/managedProfiles';
import { getViewerProfile, isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';

interface ProfileRoute {
  readonly name: string;
  readonly slug: unknown;
  /** Of whom the app knows by that slug. */
  readonly knownId?: number;
}

/** Whose profile a route is about. The tabs show the member's own, or an organisation that they manage. */
export function getShownSlug({ name, slug, knownId }: ProfileRoute, session: Session): string | null {
  const ownSlug = getViewerProfile(session)?.slug ?? null;
  if (name === 'my-profile-screen') return ownSlug;
  if (name === 'my-org-screen' && isLoggedIn(session)) {
    const org =
      typeof slug === 'string'
        ? (getManagedOrgBySlug(session, slug) ?? findManagedProfile(session, knownId)) // it may have another slug by now
        : getDefaultOrgForRep(session.detail);
    return org?.slug ?? ownSlug;
  }
  return typeof slug === 'string' && slug ? slug : null;
}

const findManagedProfile = ({ detail }: LoggedInSession, id: number | undefined) =>
  detail.managedReps?.find(({ managedProfile }) => managedProfile.id === id)?.managedProfile;
