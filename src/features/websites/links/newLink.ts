import type { WebsiteLink } from '../websiteSettings';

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
