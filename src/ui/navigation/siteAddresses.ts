import { config } from '@/core/settings/config';
import { formatUrl } from '@/core/texts/strings';

interface SitePage {
  /** Of the web app, without a slash at its end. */
  readonly baseUrl: string;
  /** Path and query of the page that is open. */
  readonly initialPath: string;
}

/** What becomes of an address that a page of the site leads to. */
export type AddressDecision =
  | { readonly type: 'load' | 'download' | 'openOutside' }
  | { readonly type: 'openInApp'; readonly path: string };

const LOAD = { type: 'load' } as const;

const FILE_PATHS = [/tear-sheets\/\d/, /\/download/, /\/files.*\.pelgra\.com/, /\/csv-transaction-report/];

/** Lets the web app log the member in before it shows the page. */
export function getSiteStartUrl({ baseUrl, initialPath }: SitePage): string {
  return formatUrl(`${baseUrl}/start`, { target: initialPath, intent: 'login' });
}

/** The site's frame keeps the page that it was opened for; everything else has its place in the app or outside it. */
export function decideOnAddress(url: string, { baseUrl, initialPath }: SitePage): AddressDecision {
  const site = [baseUrl, config.appUrl].find((host) => host && isOnHost(url, host));
  if (site === undefined) return { type: 'openOutside' };

  const path = url.slice(site.length).replace(/#.*$/s, '');
  const openInApp = { type: 'openInApp', path: path || '/' } as const;
  if (site === baseUrl) {
    if (path.startsWith('/admin')) return path === initialPath ? LOAD : openInApp;
    if (path.startsWith('/start') || path.startsWith('/login')) return LOAD;
  }
  if (path.includes('/admin/submissions')) return path.includes('calls-for-work') ? openInApp : LOAD;
  return isFilePath(path.replace(/\?.*$/s, '')) ? { type: 'download' } : openInApp;
}

/** One of the site's pages still has a header of its own, which needs the room below the status bar. */
export function shouldShowHeader(address: string): boolean {
  return /\/admin\/portfolio-review-old\/./.test(address);
}

/** Another host may begin with the same letters. */
function isOnHost(url: string, host: string): boolean {
  return url.startsWith(host) && /^([/?#]|$)/.test(url.slice(host.length));
}

const isFilePath = (path: string) => FILE_PATHS.some((pattern) => pattern.test(path));
