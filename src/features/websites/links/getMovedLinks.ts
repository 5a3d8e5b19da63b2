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
    [getPlace(getProfileUrl({ slug: oldSlug })), getProfileUrl({ slug: profileSlug })],
    [getPlace(getProfileWebsiteUrl(oldSlug)), getProfileWebsiteUrl(profileSlug, settings)],
  ]);
  return links.flatMap((link) => {
    const url = addresses.get(getPlace(link.url));
    return url && url !== link.url ? { ...link, url } : [];
  });
}

/** Members type the same address in several ways: "Pelgra.com/ana/" is "https://www.pelgra.com/ana", too. */
const getPlace = (address: string): string =>
  (parseWebAddress(address)?.href ?? address).replace(/^https?:\/\/(www\.)?|\/$/g, '').toLowerCase();
