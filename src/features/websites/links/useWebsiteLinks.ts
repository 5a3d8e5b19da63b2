import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { InvariantError, normalizeError } from '@/core/errors';
import { createQueue } from '@/core/requests/createQueue';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { ProfileContact } from '@/features/profile/profile';

import type { WebsiteLink, WebsiteSettingsRecord } from '../websiteSettings';
import { getInitialWebsiteLinks, isFakeLink } from './fakeLinks';
import {
  createWebsiteLink,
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

const isSame = (a: WebsiteLink) => (b: WebsiteLink) => a.url === b.url && a.title === b.title;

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
  const hasChangesRef = useRef(false);
  /** Suggestions that the service has by now, as it got them: under an id that we may not know yet. */
  const [storedAs] = useState(() => new Map<number, WebsiteLink>());
  /** Those that it may have: the answers got lost. */
  const [lost] = useState(() => new Map<number, WebsiteLink>());

  function show(links: readonly WebsiteLink[]) {
    listRef.current = links;
    actions.success(links);
  }

  async function load() {
    const stored = await fetchWebsiteLinks(apiClient, profileSlug);
    const isUntouched = stored.length === 0 && !hasChangesRef.current;
    show(isUntouched ? getInitialWebsiteLinks(settings, profileSlug, contact) : stored);
  }

  async function reload() {
    actions.start();
    await inOrder(load).catch((error: unknown) => actions.fail(normalizeError(error)));
  }
  const owner = JSON.stringify({ settings, profileSlug, contact });
  const loadNow = useEffectEvent(() => void reload());
  useEffect(() => loadNow(), [owner]);

  /** A change that broke off may have stored some of them before. */
  async function store(links: readonly WebsiteLink[]) {
    hasChangesRef.current = true;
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
  }

  const changeInOrder = (change: () => Promise<void>) =>
    inOrder(async () => {
      if (lost.size > 0) {
        const stored = await fetchWebsiteLinks(apiClient, profileSlug);
        for (const [id, link] of lost) if (stored.some(isSame(link))) storedAs.set(id, link);
        lost.clear();
      }
      await change();
    });

  async function findStored(link: WebsiteLink): Promise<WebsiteLink | undefined> {
    return (await fetchWebsiteLinks(apiClient, profileSlug)).find(isSame(link));
  }

  const saveLink = (link: WebsiteLink) =>
    changeInOrder(async () => {
      const earlier = storedAs.get(link.id);
      const unsaved = listRef.current.filter(isFakeLink);
      await store(unsaved.map((one) => (one.id === link.id ? link : one)));

      if (earlier) {
        const stored = await findStored(earlier);
        if (stored) await updateWebsiteLink(apiClient, websiteId, { ...link, id: stored.id, websiteId });
      } else if (isFakeLink(link)) {
        await store([link]);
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
      const stored = isFakeLink(link) ? storedAs.has(link.id) && (await findStored(link)) : link;
      await store(listRef.current.filter((one) => isFakeLink(one) && one.id !== link.id));
      if (stored) await deleteWebsiteLink(apiClient, websiteId, stored.id);
      await load();
    });

  async function reorder(links: readonly WebsiteLink[]) {
    show(links);
    const save = async () => {
      let ordered = links;
      if (links.some(isFakeLink)) {
        if (!links.every(isFakeLink)) throw new InvariantError('Expected all links to be temporary');
        await store(links);
        const placeOf = (link: WebsiteLink) => links.findIndex(isSame(link)) + 1 || links.length + 1;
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
