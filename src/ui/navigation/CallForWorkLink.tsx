import { getCallForWorkRoute } from '@/navigation/routeHelpers';

import { Link, type LinkViewProps } from './Link';

interface CallForWorkLinkProps extends LinkViewProps {
  readonly orgSlug: string;
  readonly catSlug: string;
  readonly groupId?: string | number | null;
}

export function CallForWorkLink({ orgSlug, catSlug, groupId, ...linkProps }: CallForWorkLinkProps) {
  return <Link {...linkProps} {...getCallForWorkRoute(orgSlug, catSlug, groupId)} />;
}
