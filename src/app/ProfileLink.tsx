/*
 * Renders a link to a profile by slug, with an optional tab and group; the route is spread last,
 * so link props can't override it.
 */
import { Link, type LinkViewProps } from './Link';
import { getProfileRoute, type ProfileRouteOptions } from './routeHelpers';

interface ProfileLinkProps extends LinkViewProps, Pick<ProfileRouteOptions, 'tab' | 'groupId'> {
  readonly slug: string;
}

export function ProfileLink({ slug, tab, groupId, ...linkProps }: ProfileLinkProps) {
  return <Link {...linkProps} {...getProfileRoute(slug, { tab, groupId })} />;
}
