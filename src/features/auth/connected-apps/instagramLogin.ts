import { config } from '@/core/settings/config';

export interface InstagramAuthResult {
  readonly code: string;
  readonly redirectUri: string;
}

/** One question to Instagram; the answer brings its `state` along. */
export interface InstagramLogin {
  readonly redirectUri: string;
  readonly state: string;
}

/** What is to become of an address that Instagram's login is about to open. */
type InstagramStep =
  | { readonly type: 'load' }
  | { readonly type: 'refuse' }
  | { readonly type: 'success'; readonly result: InstagramAuthResult }
  | { readonly type: 'failure'; readonly message: string };

const OWN_SITES = /(^|\.)(instagram|facebook|fbsbx)\.com$/;

/** Where a member lets the app know who they are on Instagram; it then opens `redirectUri` with a code. */
export function getInstagramLoginUrl({ redirectUri, state }: InstagramLogin): string {
  const query = new URLSearchParams({
    client_id: config.instagramAppId,
    redirect_uri: redirectUri,
    scope: 'user_profile',
    response_type: 'code',
    state,
  });
  return `${config.instagramUrl}/oauth/authorize?${query.toString()}`;
}

/** Keeps the login on Instagram's pages until it comes back with the code. */
export function readInstagramStep(address: string, { redirectUri, state }: InstagramLogin): InstagramStep {
  const url = URL.canParse(address) ? new URL(address) : null;
  if (url && isSamePage(url, new URL(redirectUri))) {
    const code = url.searchParams.get('code');
    const answered = url.searchParams.get('state');
    // Somebody else's code would let their account in here.
    if (answered && answered !== state) return { type: 'failure', message: 'Answer to another login' };
    return code
      ? { type: 'success', result: { code, redirectUri } }
      : { type: 'failure', message: 'Missing code in redirect' };
  }
  if (url && isLoginSite(url)) return { type: 'load' };
  return url?.host ? { type: 'failure', message: `Unrecognized host: ${url.host}` } : { type: 'refuse' };
}

const isSamePage = (url: URL, other: URL) => url.origin === other.origin && url.pathname === other.pathname;

const isLoginSite = (url: URL) =>
  url.origin === new URL(config.instagramUrl).origin || OWN_SITES.test(url.hostname);
