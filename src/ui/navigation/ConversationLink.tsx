import { getConversationRoute } from '@/navigation/routeHelpers';

import { Link, type LinkViewProps } from './Link';

interface ConversationLinkProps extends LinkViewProps {
  readonly slug?: string | null;
  readonly otherSlug?: string | null;
  readonly conversationId?: string | number | null;
}

export function ConversationLink({ slug, otherSlug, conversationId, ...linkProps }: ConversationLinkProps) {
  return <Link {...linkProps} {...getConversationRoute({ slug, otherSlug, conversationId })} />;
}
