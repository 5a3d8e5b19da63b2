import { useEffect, useEffectEvent, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { change, readSettled } from '@/core/requests/changes';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import type { ProfileContact } from '@/features/profile/profile';

import { wasTaken } from '../wasTaken';
import type { WebsiteLink, WebsiteSettingsRecord } from '../websiteSettings';
import { getInitialWebsiteLinks, isFakeLink } from './fakeLinks';
import { useLinkStorage } from './useLinkStorage';
import { deleteWebsiteLink, fetchWebsiteLinks, reorderWebsiteLinks } from './websiteLinkApi';

export interface WebsiteLinksOwner {
  readonly settings: WebsiteSettingsRecord;
  readonly profileSlug: string;
  readonly contact: ProfileContact;
}

type LinkChange = Pick<WebsiteLink, 'id'> & Partial<WebsiteLink>;

/**
 * The entries of a member's page of links, and their changes: each goes to the service at once, one after another.
 * Suggestions take the place of a list that is still empty; the first change of any kind stores them all.
 */
export function useWebsiteLinks({ settings, profileSlug, contact }: WebsiteLinksOwner) {
  const apiClient = useApiClient();
  const websiteId = settings.id;
  const thing = `website/${profileSlug}/links`;
  const { store, getStoredIds, findLink } = useLinkStorage(websiteId, profileSlug);
  const [req, actions] = useRequestReducer<readonly WebsiteLink[]>();
  const listRef = useRef<readonly WebsiteLink[]>([]);
  const hasChangedRef = useRef(false);

  function show(links: readonly WebsiteLink[]) {
    listRef.current = links;
    actions.success(links);
  }

  async function fetchList() {
    const stored = await readSettled(thing, () => fetchWebsiteLinks(apiClient, profileSlug));
    const isUntouched = stored.length === 0 && !hasChangedRef.current;
    return isUntouched ? getInitialWebsiteLinks(settings, profileSlug, contact) : stored;
  }

  async function load() {
    actions.start();
    try {
      show(await fetchList());
    } catch (error) {
      actions.fail(normalizeError(error));
    }
  }
  const owner = JSON.stringify({ settings, profileSlug, contact });
  const loadNow = useEffectEvent(() => void load());
  useEffect(() => loadNow(), [owner]);

  async function changeList(send: () => Promise<void>) {
    hasChangedRef.current = true;
    await change(thing, send);
    await load();
  }

  const storeSuggestions = async (links: readonly WebsiteLink[]) => {
    for (const link of links.filter(isFakeLink)) await store(link);
  };

  const addLink = (link: WebsiteLink) =>
    changeList(async () => {
      await storeSuggestions(listRef.current);
      await store(link);
    });

  /** Lays the changes over the link as it is by then. */
  const changeLink = ({ id, ...changes }: LinkChange) =>
    changeList(async () => {
      const changed = findLink(id, listRef.current);
      if (!changed) throw new Error(t('linkWasRemoved'));
      const isChanged = (link: WebsiteLink) => link.id === changed.id;
      const apply = (link: WebsiteLink) => (isChanged(link) ? { ...link, ...changes } : link);
      for (const link of listRef.current.map(apply))
        if (isFakeLink(link) || isChanged(link)) await store(link);
      show(listRef.current.map(apply));
    });

  /** The switch moves at once, and back when it could not be kept. */
  async function changeEnabled({ id }: WebsiteLink, enabled: boolean) {
    const showSwitch = (isOn: boolean) =>
      show(listRef.current.map((link) => (link.id === id ? { ...link, enabled: isOn } : link)));
    showSwitch(enabled);
    if (!(await wasTaken(changeLink({ id, enabled })))) showSwitch(!enabled);
  }

  const deleteLink = (link: WebsiteLink) =>
    changeList(async () => {
      const isOther = ({ id }: WebsiteLink) => id !== link.id;
      await storeSuggestions(listRef.current.filter(isOther));
      for (const id of await getStoredIds([link])) await deleteWebsiteLink(apiClient, websiteId, id);
      show(listRef.current.filter(isOther));
    });

  async function reorder(links: readonly WebsiteLink[]) {
    show(links);
    const save = async () => {
      await storeSuggestions(links);
      await reorderWebsiteLinks(apiClient, websiteId, await getStoredIds(links));
    };
    await changeList(save).catch((error: unknown) => actions.fail(normalizeError(error)));
  }

  return { req, reload: load, addLink, changeLink, changeEnabled, deleteLink, reorder };
}
