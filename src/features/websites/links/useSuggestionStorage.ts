import { useRef, useState } from 'react';

import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';

import type { WebsiteLink } from '../websiteSettings';
import { isSameLink } from './fakeLinks';
import { createWebsiteLink, fetchWebsiteLinks } from './websiteLinkApi';

/** Brings suggested links to the service, and none of them twice. */
export function useSuggestionStorage(websiteId: number, profileSlug: string) {
  const apiClient = useApiClient();
  const hasBegunRef = useRef(false);
  /** Suggestions that the service has by now, as it got them: under an id that we may not know yet. */
  const [storedAs] = useState(() => new Map<number, WebsiteLink>());
  /** Those that it may have: the answers got lost. */
  const [lost] = useState(() => new Map<number, WebsiteLink>());

  return {
    hasBegun: () => hasBegunRef.current,

    /** The suggestion as the service got it, if it did. */
    getStored: ({ id }: WebsiteLink) => storedAs.get(id),

    /** A change that broke off may have stored some of them before. */
    async store(links: readonly WebsiteLink[]) {
      hasBegunRef.current = true;
      for (const link of links) {
        if (storedAs.has(link.id)) continue;
        try {
          await createWebsiteLink(apiClient, websiteId, link);
        } catch (error) {
          if (isUnanswered(error)) lost.set(link.id, link);
          throw error;
        }
        storedAs.set(link.id, link);
      }
    },

    /** Asks the service which of the lost ones it got. */
    async findLost() {
      if (lost.size === 0) return;
      const stored = await fetchWebsiteLinks(apiClient, profileSlug);
      for (const [id, link] of lost) if (stored.some(isSameLink(link))) storedAs.set(id, link);
      lost.clear();
    },
  };
}
