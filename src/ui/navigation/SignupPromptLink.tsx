import { getStartRoute } from '@/navigation/routeHelpers';
import type { RouteParams } from '@/navigation/routeNames';

import { Link, type LinkViewProps } from './Link';

interface SignupPromptLinkProps extends LinkViewProps {
  readonly params: RouteParams;
  /** For pointers in a browser; a phone always opens the start screen. */
  readonly showModal?: boolean;
}

export function SignupPromptLink({ params, showModal: _showModal, ...linkProps }: SignupPromptLinkProps) {
  return <Link {...linkProps} {...getStartRoute(params)} />;
}
