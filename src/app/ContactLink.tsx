/*
 * Picks the contact parameters out of the props and turns them into a route for Link, which gets
 * the remaining props unchanged.
 */
import { Link, type LinkViewProps } from './Link';
import { type ContactParams, getContactRoute } from './routeHelpers';

export function ContactLink({
  subject,
  body,
  appendName,
  path,
  ...linkProps
}: LinkViewProps & ContactParams) {
  return <Link {...linkProps} {...getContactRoute({ subject, body, appendName, path })} />;
}
