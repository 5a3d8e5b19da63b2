import { config } from '@/core/settings/config';
import { formatUrl } from '@/core/texts/strings';
import { decodePath } from '@/navigation/paths/decodePath';

interface SitePage {
  /** Of the web app, without a slash at its end. */
  readonly baseUrl: string;
  /** Path and query of the page that is open. */
  readonly initialPath: string;
}

/** What becomes of an address that a page of the site leads to. */
type AddressDecision =
  | { readonly type: 'load' | 'download' | 'openOutside' }
  | { readonly type: 'openInApp'; readonly path: string };

const LOAD = { type: 'load' } as const;

const FILE_PATHS = [
  /tear-sheets\/\d/,
  /\/download/,
  /\/files.*\.pelgra\.com/,
  /\/csv-transaction-report/,
  /\.(csv|jpe?g|pdf|png|txt|zip)$/i,
];

/** Whether a path of the web app gives a file, not a page. */
export const isFilePath = (path: string) => FILE_PATHS.some((pattern) => pattern.test(path));

/** Lets the web app log the member in before it shows the page. */
export function getSiteStartUrl({ baseUrl, initialPath }: SitePage): string {
  return formatUrl(`${baseUrl}/start`, { target: initialPath, intent: 'login' });
}

/** The site's frame keeps the page that it was opened for; everything else has its place in the app or outside it. */
export function decideOnAddress(address: string, { baseUrl, initialPath }: SitePage): AddressDecision {
  const url = URL.canParse(address) ? new URL(address) : null;
  const isOnSite = url?.origin === new URL(baseUrl).origin;
  if (!url || (!isOnSite && url.origin !== new URL(config.appUrl).origin)) return { type: 'openOutside' };

  const { pathname, search } = url;
  const openInApp = { type: 'openInApp', path: pathname + search } as const;
  if (isOnSite) {
    if (/^\/admin(\/|$)/.test(pathname)) {
      return isSamePage(address, `${baseUrl}${initialPath}`) ? LOAD : openInApp;
    }
    if (/^\/(start|login)([/-]|$)/.test(pathname)) return LOAD;
  }
  if (pathname.includes('/admin/submissions')) {
    return openInApp.path.includes('calls-for-work') ? openInApp : LOAD;
  }
  return isFilePath(pathname) ? { type: 'download' } : openInApp;
}

/** Whether an in-app path leads to a form for something that the site lists: a call or an issue. */
export function canChangePage(path: string): boolean {
  return /calls-for-work|[-/]publication\b/.test(path);
}

/** Whoever writes an address encodes blanks, quotes and accents in a way of their own. */
export function isSamePage(address: string, other: string): boolean {
  const [a, b] = [new URL(address), new URL(other)];
  return (
    decodePath(a.pathname) === decodePath(b.pathname) && String(a.searchParams) === String(b.searchParams)
  );
}

/** One of the site's pages still has a header of its own, which needs the room below the status bar. */
export function shouldShowHeader(address: string): boolean {
  return /\/admin\/portfolio-review-old\/./.test(address);
}
