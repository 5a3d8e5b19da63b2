import { useEffect, useEffectEvent, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { change, readSettled } from '@/core/requests/changes';
import { removeOnce, sendOrRefresh } from '@/core/requests/refusals';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import type { ProfileContact } from '@/domain/profile/profile';
import { getWebsiteThing } from '@/domain/websites/websiteApi';
import { tellFailure } from '@/ui/dialogs/tellFailure';
import { getFriendlyErrorInfo } from '@/ui/loading/friendlyError';
import { useAppStateReactivateListener } from '@/ui/loading/useAppStateReactivateListener';

import type { WebsiteLink, WebsiteSettingsRecord } from '../websiteSettings';
import { getInitialWebsiteLinks, isFakeLink, isSameLink } from './fakeLinks';
import { getMovedLinks } from './getMovedLinks';
import { useLinkStorage } from './useLinkStorage';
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
  /** Before the member chose another username. */
  readonly oldSlug?: string | null;
}

type LinkChange = Pick<WebsiteLink, 'id'> & Partial<WebsiteLink>;

/**
 * The entries of a member's page of links, and their changes: each goes to the service at once, one after another.
 * Suggestions take the place of a list that is still empty; the first change of any kind stores them all.
 */
export function useWebsiteLinks({ settings, profileSlug, contact, oldSlug }: WebsiteLinksOwner) {
  const apiClient = useApiClient();
  const websiteId = settings.id;
  const thing = `${getWebsiteThing(profileSlug)}/links`;
  const storage = useLinkStorage(websiteId, profileSlug);
  const { store, getStoredIds, findLink, noteStored, meetStored, getOpenSuggestions } = storage;
  const { keepUnstored, findUnstored } = storage;
  const [req, actions] = useRequestReducer<readonly WebsiteLink[]>();
  const listRef = useRef<readonly WebsiteLink[]>([]);
  const hasChangedRef = useRef(false);

  function show(links: readonly WebsiteLink[]) {
    listRef.current = links;
    actions.success(links);
  }

  const fetchStored = () => readSettled(thing, () => fetchWebsiteLinks(apiClient, profileSlug));

  /** The old username may be somebody else's by now: the links to the member's own pages take the new one. */
  async function fetchOwn() {
    const stored = await fetchStored();
    const moved = oldSlug ? getMovedLinks(stored, { settings, profileSlug, oldSlug }) : [];
    if (moved.length === 0) return stored;
    const update = () => Promise.all(moved.map((link) => updateWebsiteLink(apiClient, websiteId, link)));
    await change(thing, update).catch(() => null); // the next visit tries again
    return fetchStored();
  }

  async function fetchList() {
    const stored = await fetchOwn();
    const known = listRef.current;
    if (stored.length === 0 && !hasChangedRef.current) {
      const suggestions = getInitialWebsiteLinks(settings, profileSlug, contact);
      // A form may be open for one of them.
      return suggestions.map((link) => ({ ...link, id: known.find(isSameLink(link))?.id ?? link.id }));
    }
    noteStored(known, stored);
    // The first change may have failed.
    return hasChangedRef.current ? [...stored, ...getOpenSuggestions(known, stored)] : stored;
  }

  async function load() {
    actions.start();
    try {
      show(await fetchList());
    } catch (error) {
      actions.fail(normalizeError(error));
    }
  }

  async function changeList(send: () => Promise<void>) {
    const hasBegun = hasChangedRef.current;
    hasChangedRef.current = true;
    const sendAfterOthers = async () => {
      const links = await meetStored(listRef.current, hasBegun);
      if (links !== listRef.current) show(links);
      keepUnstored(links);
      await send();
      keepUnstored([]);
    };
    await sendOrRefresh(() => change(thing, sendAfterOthers), load);
    await load();
  }

  const storeSuggestions = async (links: readonly WebsiteLink[]) => {
    for (const link of links.filter(isFakeLink)) await store(link);
  };

  /** A first change may have broken off on an earlier visit: visitors lack what its member takes for shown. */
  async function finishFirstChange() {
    const stored = listRef.current;
    if (stored.length === 0 || stored.some(isFakeLink)) return;
    const unstored = findUnstored(stored);
    if (unstored.length === 0) return;
    hasChangedRef.current = true;
    show([...stored, ...unstored]);
    // What can't be stored now either goes with the next change.
    await changeList(() => storeSuggestions(listRef.current)).catch(() => null);
  }
  const reload = async () => {
    await load();
    await finishFirstChange();
  };
  const owner = JSON.stringify({ settings, profileSlug, contact, oldSlug });
  const loadNow = useEffectEvent(() => void reload());
  useEffect(() => loadNow(), [owner]);

  /** A colleague, or the member on another device, may have changed them. Without an answer they stay as they are. */
  const readAgain = async () => {
    const links = await fetchList().catch(() => null);
    if (!links) return;
    show(links);
    await finishFirstChange();
  };
  useAppStateReactivateListener(() => void readAgain());

  const addLink = (link: WebsiteLink) =>
    changeList(async () => {
      await storeSuggestions(listRef.current);
      await store(link);
    });

  /** A colleague may have changed or removed it since the list was loaded. */
  async function getLatest(link: WebsiteLink): Promise<WebsiteLink> {
    if (isFakeLink(link)) return link;
    const stored = await fetchWebsiteLinks(apiClient, profileSlug);
    const latest = stored.find(({ id }) => id === link.id);
    if (latest) return latest;
    show(listRef.current.filter(({ id }) => id !== link.id));
    throw new Error(t('linkWasRemoved'));
  }

  /** Lays the changes over the link as it is by then. */
  const changeLink = (changes: LinkChange) =>
    changeList(async () => {
      const known = findLink(listRef.current, changes.id);
      if (!known) throw new Error(t('linkWasRemoved'));
      const { id } = known;
      const changed = { ...(await getLatest(known)), ...changes, id };
      const apply = (link: WebsiteLink) => (link.id === id ? changed : link);
      for (const link of listRef.current.map(apply))
        if (isFakeLink(link) || link.id === id) await store(link);
      show(listRef.current.map(apply));
    });

  /** The switch moves at once, and back when it could not be kept. */
  async function changeEnabled(link: WebsiteLink, enabled: boolean) {
    const switched = { ...link, enabled };
    const replace = (old: WebsiteLink, next: WebsiteLink) =>
      show(listRef.current.map((one) => (one === old ? next : one)));
    replace(link, switched);
    await changeLink({ id: link.id, enabled }).catch((error: unknown) => {
      replace(switched, link); // unless it was read again
      keepUnstored(listRef.current);
      tellFailure(error, getFriendlyErrorInfo(error).message ?? t('somethingWentWrongMessage'));
    });
  }

  const deleteStored = (id: number) =>
    removeOnce(
      () => deleteWebsiteLink(apiClient, websiteId, id),
      async () => (await fetchWebsiteLinks(apiClient, profileSlug)).some((link) => link.id === id),
    );

  const deleteLink = (link: WebsiteLink) =>
    changeList(async () => {
      const isOther = ({ id }: WebsiteLink) => id !== link.id;
      await storeSuggestions(listRef.current.filter(isOther));
      for (const id of await getStoredIds([link])) await deleteStored(id);
      show(listRef.current.filter(isOther));
    });

  async function reorder(links: readonly WebsiteLink[]) {
    const before = listRef.current;
    show(links);
    const save = async () => {
      await storeSuggestions(listRef.current);
      await reorderWebsiteLinks(apiClient, websiteId, await getStoredIds(links));
    };
    await changeList(save).catch((error: unknown) => {
      if (listRef.current === links) show(before);
      actions.fail(normalizeError(error));
    });
  }

  return { req, reload, addLink, changeLink, changeEnabled, deleteLink, reorder };
}
