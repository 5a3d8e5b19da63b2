import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { InvariantError, normalizeError } from '@/core/errors';
import { createQueue } from '@/core/requests/createQueue';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { ProfileContact } from '@/features/profile/profile';

import type { WebsiteLink, WebsiteSettingsRecord } from '../websiteSettings';
import { getInitialWebsiteLinks, isFakeLink, isSameLink } from './fakeLinks';
import { useSuggestionStorage } from './useSuggestionStorage';
import {
  deleteWebsiteLink,
  fetchWebsiteLinks,
  reorderWebsiteLinks,
  updateWebsiteLink,
} from './websiteLinkApi';

export interface WebsiteLinksOwner {
  readonly settings: WebsiteSettingsRecord;
  readonly profileSlug: string;
  readonly contact: ProfileContact;
}

/**
 * The entries of a member's page of links, and their changes: each goes to the service at once, one after another.
 * Suggestions take the place of a list that is still empty; the first change of any kind stores them all.
 */
export function useWebsiteLinks({ settings, profileSlug, contact }: WebsiteLinksOwner) {
  const apiClient = useApiClient();
  const websiteId = settings.id;
  const [req, actions] = useRequestReducer<readonly WebsiteLink[]>();
  const [inOrder] = useState(createQueue);
  const listRef = useRef<readonly WebsiteLink[]>([]);
  const suggestions = useSuggestionStorage(websiteId, profileSlug);

  function show(links: readonly WebsiteLink[]) {
    listRef.current = links;
    actions.success(links);
  }

  async function load() {
    const stored = await fetchWebsiteLinks(apiClient, profileSlug);
    const isUntouched = stored.length === 0 && !suggestions.hasBegun();
    show(isUntouched ? getInitialWebsiteLinks(settings, profileSlug, contact) : stored);
  }

  async function reload() {
    actions.start();
    await inOrder(load).catch((error: unknown) => actions.fail(normalizeError(error)));
  }
  const owner = JSON.stringify({ settings, profileSlug, contact });
  const loadNow = useEffectEvent(() => void reload());
  useEffect(() => loadNow(), [owner]);

  const changeInOrder = (change: () => Promise<void>) =>
    inOrder(async () => {
      await suggestions.findLost();
      await change();
    });

  async function findStored(link: WebsiteLink): Promise<WebsiteLink | undefined> {
    return (await fetchWebsiteLinks(apiClient, profileSlug)).find(isSameLink(link));
  }

  const saveLink = (link: WebsiteLink) =>
    changeInOrder(async () => {
      const earlier = suggestions.getStored(link);
      const unsaved = listRef.current.filter(isFakeLink);
      await suggestions.store(unsaved.map((one) => (one.id === link.id ? link : one)));

      if (earlier) {
        const stored = await findStored(earlier);
        if (stored) await updateWebsiteLink(apiClient, websiteId, { ...link, id: stored.id, websiteId });
      } else if (isFakeLink(link)) {
        await suggestions.store([link]);
      } else {
        await updateWebsiteLink(apiClient, websiteId, link);
      }
      await load();
    });

  /** The switch moves at once, and back when it could not be kept. */
  async function changeEnabled(link: WebsiteLink, enabled: boolean) {
    const showSwitch = (isOn: boolean) =>
      show(listRef.current.map((one) => (one.id === link.id ? { ...one, enabled: isOn } : one)));
    showSwitch(enabled);
    try {
      await saveLink({ ...link, enabled });
    } catch (error) {
      showSwitch(!enabled);
      throw error;
    }
  }

  const deleteLink = (link: WebsiteLink) =>
    changeInOrder(async () => {
      const stored = isFakeLink(link) ? suggestions.getStored(link) && (await findStored(link)) : link;
      await suggestions.store(listRef.current.filter((one) => isFakeLink(one) && one.id !== link.id));
      if (stored) await deleteWebsiteLink(apiClient, websiteId, stored.id);
      await load();
    });

  async function reorder(links: readonly WebsiteLink[]) {
    show(links);
    const save = async () => {
      let ordered = links;
      if (links.some(isFakeLink)) {
        if (!links.every(isFakeLink)) throw new InvariantError('Expected all links to be temporary');
        await suggestions.store(links);
        const placeOf = (link: WebsiteLink) => links.findIndex(isSameLink(link)) + 1 || links.length + 1;
        ordered = (await fetchWebsiteLinks(apiClient, profileSlug)).sort((a, b) => placeOf(a) - placeOf(b));
      }
      show(ordered.map((link, sortOrder) => ({ ...link, sortOrder })));
      await reorderWebsiteLinks(
        apiClient,
        websiteId,
        ordered.map(({ id }) => id),
      );
    };
    await changeInOrder(save).catch((error: unknown) => actions.fail(normalizeError(error)));
  }

  return { req, reload, saveLink, changeEnabled, deleteLink, reorder };
}
