import isDeepEqual from 'fast-deep-equal';
import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { makeOnce } from '@/core/requests/makeOnce';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';

import type { WebsiteLink } from '../websiteSettings';
import { getFakeLink, isFakeLink, isSameLink } from './fakeLinks';
import { createWebsiteLink, fetchWebsiteLinks, updateWebsiteLink } from './websiteLinkApi';

/** Brings links to the service, and none of them twice. */
export function useLinkStorage(websiteId: number, profileSlug: string) {
  const apiClient = useApiClient();
  /** New links that the service has by now, as it got them: under an id that we may not know yet. */
  const [storedAs] = useState(() => new Map<number, WebsiteLink>());
  const isOpen = (link: WebsiteLink) => isFakeLink(link) && !storedAs.has(link.id);

  // The first change stores all suggestions, one by one. It may break off, and the page be closed, with some still to come.
  const unstoredThing = `suggested-links/${websiteId}`;
  const getUnstored = (): readonly WebsiteLink[] => {
    const kept = getUnsent(unstoredThing);
    return Array.isArray(kept) ? (kept as WebsiteLink[]) : [];
  };
  const keepUnstored = (links: readonly WebsiteLink[]) => {
    const unstored = links.filter(isOpen);
    if (unstored.length > 0) keepUnsent(unstoredThing, unstored);
    else dropUnsent(unstoredThing);
  };
  /** What an earlier visit to the page left to be stored beside these. */
  function findUnstored(stored: readonly WebsiteLink[]) {
    const isStored = ({ url }: WebsiteLink) => stored.some((link) => link.url === url);
    // We store them in their order: a later one came from others, who have removed what is missing.
    if (getUnstored().slice(1).some(isStored)) dropUnsent(unstoredThing);
    return getUnstored()
      .filter((link) => !isStored(link))
      .map(({ id: _earlier, ...link }) => getFakeLink(link));
  }

  async function storeNew(link: WebsiteLink) {
    const earlier = storedAs.get(link.id);
    if (isDeepEqual(earlier, link)) return;
    const find = async (one: WebsiteLink) =>
      (await fetchWebsiteLinks(apiClient, profileSlug)).find(isSameLink(one));
    const stored = earlier
      ? await find(earlier)
      : await makeOnce<WebsiteLink | null>(`link/${websiteId}/${link.url}`, {
          before: null,
          find: () => find(link),
          make: () => createWebsiteLink(apiClient, websiteId, link).then(() => null),
        });
    // An earlier try has made it, perhaps not quite like this.
    if (stored) await updateWebsiteLink(apiClient, websiteId, { ...link, id: stored.id, websiteId });
    storedAs.set(link.id, link);
    keepUnstored(getUnstored());
  }

  /** Under which ids the service has the links; those that it doesn't have are left out. */
  const getStoredIds = async (links: readonly WebsiteLink[]): Promise<number[]> => {
    const stored = links.some(isFakeLink) ? await fetchWebsiteLinks(apiClient, profileSlug) : [];
    return links.flatMap((link) => {
      const earlier = storedAs.get(link.id);
      return isFakeLink(link) ? ((earlier && stored.find(isSameLink(earlier))?.id) ?? []) : link.id;
    });
  };

  /** A link of the list by the id that it had once: stored suggestions got another one. */
  const findLink = (links: readonly WebsiteLink[], id: number) => {
    const earlier = storedAs.get(id);
    return links.find((link) => link.id === id) ?? (earlier && links.find(isSameLink(earlier)));
  };

  /** Others have stored some of our suggestions: a form that is open for one finds it under its new id. */
  function noteStored(links: readonly WebsiteLink[], stored: readonly WebsiteLink[]) {
    for (const link of links.filter(isOpen)) {
      const same = stored.find(isSameLink(link));
      if (same) storedAs.set(link.id, same);
    }
  }

  /**
   * The list with what the service has of its suggestions by now: a colleague, or the member on another device, may have been
   * the first to change them. Those that they have removed since then are left out, unless we have begun to store ours.
   */
  async function meetStored(
    links: readonly WebsiteLink[],
    hasBegun: boolean,
  ): Promise<readonly WebsiteLink[]> {
    const open = links.filter(isOpen);
    const stored = open.length > 0 ? await fetchWebsiteLinks(apiClient, profileSlug) : [];
    if (stored.length === 0) return links;
    noteStored(links, stored);
    return links.flatMap((link) => {
      if (!open.includes(link)) return link;
      return stored.find(isSameLink(link)) ?? (hasBegun ? link : []);
    });
  }

  /** Suggestions that are still to be stored beside those that the service has. */
  const getOpenSuggestions = (links: readonly WebsiteLink[], stored: readonly WebsiteLink[]) =>
    links.filter((link) => isOpen(link) && !stored.some(isSameLink(link)));

  const store = (link: WebsiteLink) =>
    isFakeLink(link) ? storeNew(link) : updateWebsiteLink(apiClient, websiteId, link);

  return {
    store,
    getStoredIds,
    findLink,
    noteStored,
    meetStored,
    getOpenSuggestions,
    keepUnstored,
    findUnstored,
  };
}
