import { getProfileWebsiteUrl, parseWebAddress } from '@/domain/links/websiteAddresses';
import { getProfileUrl } from '@/domain/profile/profileSharing';

import type { WebsiteLink, WebsiteSettingsRecord } from '../websiteSettings';

interface Rename {
  readonly settings: WebsiteSettingsRecord;
  readonly profileSlug: string;
  readonly oldSlug: string;
}

/** The links that lead to the member's own pages by their old username, changed to the one of now. */
export function getMovedLinks(
  links: readonly WebsiteLink[],
  { settings, profileSlug, oldSlug }: Rename,
): WebsiteLink[] {
  const addresses = new Map([
    [getProfileUrl({ slug: oldSlug }), getProfileUrl({ slug: profileSlug })],
    [getProfileWebsiteUrl(oldSlug), getProfileWebsiteUrl(profileSlug, settings)],
  ]);
  return links.flatMap((link) => {
    const url = addresses.get(parseWebAddress(link.url)?.href ?? link.url);
    return url ? { ...link, url } : [];
  });
}
