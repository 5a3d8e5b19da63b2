import { Link, type LinkViewProps } from './Link';
import { getStartRoute } from './routeHelpers';
import type { RouteParams } from './routeNames';

interface SignupPromptLinkProps extends LinkViewProps {
  readonly params: RouteParams;
  /** For pointers in a browser; a phone always opens the start screen. */
  readonly showModal?: boolean;
}

export function SignupPromptLink({ params, showModal: _showModal, ...linkProps }: SignupPromptLinkProps) {
  return <Link {...linkProps} {...getStartRoute(params)} />;
}
