import type { RecordGroup } from './answers';

interface Envelope {
  readonly status: string;
  readonly payload: readonly RecordGroup[];
  readonly data?: { readonly message: string; readonly errorType?: string };
}

/** A member's browser, as far as the service can tell: it keeps its cookie. */
export function openBrowser(url: string) {
  let cookie = '';

  async function send(method: string, path: string, body?: unknown): Promise<Envelope> {
    const response = await fetch(url + path, {
      method,
      headers: { cookie, ...(body !== undefined && { 'Content-Type': 'application/json' }) },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    cookie = response.headers.get('set-cookie')?.split(';')[0] ?? cookie;
    return (await response.json()) as Envelope;
  }

  return {
    get: (path: string) => send('GET', `/api${path}`),
    post: (path: string, body?: unknown) => send('POST', `/api${path}`, body),
    delete: (path: string) => send('DELETE', `/api${path}`),
    logIn: (slug: string) => send('POST', `/stand-in/log-in?member=${slug}`),

    /** The records of an answer's only group. */
    async read<T>(path: string): Promise<T[]> {
      const { payload } = await send('GET', `/api${path}`);
      return (payload[0]?.records ?? []) as T[];
    },
  };
}

/** The browser of somebody who is logged in. */
export async function openBrowserAs(url: string, slug: string) {
  const browser = openBrowser(url);
  await browser.logIn(slug);
  return browser;
}
