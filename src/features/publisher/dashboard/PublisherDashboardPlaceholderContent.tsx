import { config } from '@/core/settings/config';
import { getWebPathFromRoute } from '@/navigation/paths/webPaths';
import { useRouteParams } from '@/navigation/useRouteParams';
import { SiteBrowser } from '@/ui/navigation/SiteBrowser';

/** The page of the web app where a magazine finds its submissions and its calls. */
export function PublisherDashboardPlaceholderContent() {
  const params = useRouteParams();
  const { path } = getWebPathFromRoute({ routeName: 'submission-admin', params });
  return path ? <SiteBrowser baseUrl={config.appUrl} initialPath={path} key={path} /> : null;
}
