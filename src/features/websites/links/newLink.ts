import { normalizeWebsite } from '@/domain/links/websiteAddresses';

import type { WebsiteLink } from '../websiteSettings';

const WEB_SCHEME = /^https?:$/;
/** Some engines take a blank in it for "%20". */
const HOST = /^[^\s%]+$/;

/** The web address that the member means, or null when it is none. */
export function parseLinkAddress(text: string): URL | null {
  if (!text.trim()) return null;
  try {
    const url = new URL(normalizeWebsite(text.trim()));
    return WEB_SCHEME.test(url.protocol) && HOST.test(url.hostname) ? url : null;
  } catch {
    return null;
  }
}

/** The title of a profile elsewhere, whose page doesn't tell it. */
export function getKnownLinkTitle({ hostname, pathname }: URL): string | null {
  if (hostname.includes('tiktok.com') && /^\/@[^/]/.test(pathname)) return `TikTok - ${pathname.slice(1)}`;
  const name = hostname.includes('instagram.com') && /^\/([^/]+)\/$/.exec(pathname)?.[1];
  return name ? `Instagram - @${name}` : null;
}

/** New links stand one below it, before all others. */
export function getMinSortOrder(links: readonly WebsiteLink[]): number {
  return Math.min(-1, ...links.map(({ sortOrder }) => sortOrder));
}
