import { InvariantError } from '@/core/errors';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';

import { BrowserModalContent } from './BrowserModalContent';

/** Links lead here too: an address may be a web page, never a script or a file of the phone. */
const WEB_ADDRESS = /^https?:\/\//i;

/** Any page of the web, inside the app. */
export function BrowserModalScreen() {
  const params = useRouteParams();
  const title = params.title ? String(params.title) : 'Browser Modal';
  const url = String(params.url ?? '');
  if (!WEB_ADDRESS.test(url)) throw new InvariantError('Missing url');

  useTrackPageView({ title, contentGroup: 'activity', eventType: 'viewedBrowserModal' }, []);
  return <BrowserModalContent title={title} url={url} />;
}
