import { type ContactParams, getContactRoute } from '@/navigation/routeHelpers';

import { Link, type LinkViewProps } from './Link';

export function ContactLink({
  subject,
  body,
  appendName,
  path,
  ...linkProps
}: LinkViewProps & ContactParams) {
  return <Link {...linkProps} {...getContactRoute({ subject, body, appendName, path })} />;
}
