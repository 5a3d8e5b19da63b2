import { getProfileRoute, type ProfileRouteOptions } from '@/navigation/routeHelpers';

import { Link, type LinkViewProps } from './Link';

interface ProfileLinkProps extends LinkViewProps, Pick<ProfileRouteOptions, 'tab' | 'groupId'> {
  readonly slug: string;
}

export function ProfileLink({ slug, tab, groupId, ...linkProps }: ProfileLinkProps) {
  return <Link {...linkProps} {...getProfileRoute(slug, { tab, groupId })} />;
}
