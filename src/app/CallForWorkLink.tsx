/*
 * Renders a link to a call for work; the route built from the slugs and the optional group is
 * spread last, so it wins over link props of the same name.
 */
import { Link, type LinkViewProps } from './Link';
import { getCallForWorkRoute } from './routeHelpers';

interface CallForWorkLinkProps extends LinkViewProps {
  readonly orgSlug: string;
  readonly catSlug: string;
  readonly groupId?: string | number | null;
}

export function CallForWorkLink({ orgSlug, catSlug, groupId, ...linkProps }: CallForWorkLinkProps) {
  return <Link {...linkProps} {...getCallForWorkRoute(orgSlug, catSlug, groupId)} />;
}
