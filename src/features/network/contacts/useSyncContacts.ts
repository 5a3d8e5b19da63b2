import { useRef } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { removeOnce } from '@/core/requests/refusals';
import { useFetcher } from '@/core/requests/useFetcher';
import { type ContactListSource, ContactListSources } from '@/core/vocabulary/enums';

import type { ContactList } from '../contactList';
import type { DeviceContact } from './cleanContacts';
import { deleteContactList, fetchContactLists, reSyncContactList, syncContactList } from './contactListApi';

/** The list of each source, or null; in the order in which their contacts are merged. */
type ContactListsMap = Readonly<Record<ContactListSource, ContactList | null>>;

const SOURCES = [
  ContactListSources.Android,
  ContactListSources.GoogleWeb,
  ContactListSources.Apple,
  ContactListSources.OutlookWeb,
];

function buildContactListsMap(lists: readonly ContactList[]): ContactListsMap {
  return Object.fromEntries([
    ...SOURCES.map((source) => [source, null] as const),
    ...lists.map((list) => [list.contactListSource, list] as const),
  ]) as ContactListsMap;
}

/** The contact lists that the service holds of a member. A failed change leaves them as they are, and gives its error. */
export function useSyncContacts(
  forProfileSlug: string,
  { omitContacts = false }: { readonly omitContacts?: boolean } = {},
) {
  const apiClient = useApiClient();
  const { req, refresh, actions } = useFetcher(fetchContactListsMap, { forProfileSlug, omitContacts });

  /** What was deleted while it was handed over stays gone, however that ends. */
  const deletedIdsRef = useRef(new Set<number>());
  const change = async (
    send: () => Promise<(lists: ContactListsMap | null) => ContactListsMap>,
    contactListId?: number,
  ): Promise<Error | null> => {
    const isDeleted = () => contactListId !== undefined && deletedIdsRef.current.has(contactListId);
    actions.start();
    try {
      const apply = await send();
      if (isDeleted()) actions.success();
      else actions.success(apply);
      return null;
    } catch (thrown) {
      const error = normalizeError(thrown);
      if (isDeleted()) actions.success();
      else actions.fail(error);
      return error;
    }
  };
  const put = (list: ContactList, source: ContactListSource) => (lists: ContactListsMap | null) => ({
    ...(lists ?? buildContactListsMap([])),
    [source]: list,
  });

  return {
    contactListsReq: req,
    refresh,
    syncContactList: (contacts: readonly DeviceContact[], contactListSource: ContactListSource) =>
      change(async () =>
        put(await syncContactList(apiClient, { contactListSource, contacts }), contactListSource),
      ),
    reSyncContactList: (contactListId: number, contacts: readonly DeviceContact[]) =>
      change(async () => {
        const list = await reSyncContactList(apiClient, { contactListId, contacts });
        return put(list, list.contactListSource);
      }, contactListId),
    deleteContactList: (contactListId: number) =>
      change(async () => {
        const find = async () => {
          const lists = await fetchContactLists(apiClient, { forProfileSlug, omitContacts: true });
          return lists.find(({ id }) => id === contactListId);
        };
        await removeOnce(() => deleteContactList(apiClient, { contactListId }), find);
        deletedIdsRef.current.add(contactListId);
        return (lists) => {
          const known = Object.values(lists ?? {}).filter((list) => list !== null);
          return buildContactListsMap(known.filter(({ id }) => id !== contactListId));
        };
      }),
  };
}

async function fetchContactListsMap(
  apiClient: ApiClient,
  params: { readonly forProfileSlug: string; readonly omitContacts: boolean },
): Promise<ContactListsMap> {
  return buildContactListsMap(await fetchContactLists(apiClient, params));
}
