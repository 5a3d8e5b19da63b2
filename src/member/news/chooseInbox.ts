import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import { canProfileSubmit } from '@/domain/profile/profileRules';
import { readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';

/**
 * Whoever acts for an organisation mostly looks for its news, not the own. It is a guess where the route doesn't say
 * whose inbox it shows.
 */
export function chooseInbox(params: RouteParams, { profile, detail }: LoggedInSession) {
  const givenTab = readText(params.tab);
  const tab = givenTab && givenTab !== 'all' ? givenTab : 'notifications';
  const slug = readText(params.slug);
  if (slug && slug !== 'my' && slug !== 'inbox') return { tab, slug, isGuess: false };

  const org = getDefaultOrgForRep(detail);
  const isOrgs = org && (tab !== 'submissions' || canProfileSubmit(org));
  return { tab, slug: isOrgs ? org.slug : profile.slug, isGuess: true };
}
