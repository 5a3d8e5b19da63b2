import type { LoggedInSession } from '@/core/session/session';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import { getPhotosSection } from '@/domain/profile/agencyRoster';
import type { Profile } from '@/domain/profile/profile';
import { isProfileOwner } from '@/domain/profile/profileRules';
import { getProfileRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';

/**
 * The page of a profile that has new photos, with what its owner should hear about them. Who posts for somebody else has
 * nothing to add there, unless they have just asked the team to join: then they share the photos too.
 */
export function getPostedRoute(
  editorSession: LoggedInSession,
  profile: Profile,
  { isAfterInvite = false } = {},
): RouteRecord {
  const { id, slug, profileType } = profile;
  const isOwn = id === editorSession.profile.id;
  const isOwnOrg = profileType === 'organization' && isProfileOwner(profile, editorSession);
  const { routeName } = getProfileRoute(slug, { isOwn: isOwn && !isOwnOrg, isOwnOrg });
  const params = { slug, section: getPhotosSection(editorSession, profile) };
  const isOwner = isProfileOwner(profile, editorSession);
  if (!isOwner && !isAfterInvite) return { routeName, params };

  const notice = profileType === 'creative' ? 'reviewInfo' : null;
  const modal = !isOwner || isApproved(editorSession) ? 'shareNew' : notice;
  return { routeName, params: { ...params, tab: 'latest', modal, refreshedAt: Date.now() } };
}

export const isApproved = ({ profile }: LoggedInSession) => profile.securityLevel >= ApprovedLevel;
