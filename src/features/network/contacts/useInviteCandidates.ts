import { useFetcher } from '@/core/requests/useFetcher';

import type { Contact } from '../contactList';
import { fetchBestCandidatesForInviting, fetchUnclaimedCollabContacts } from './contactListApi';
import { dedupeAndMergeContactLists } from './dedupeAndMergeContactLists';

/** Strangers whom many members know, the best known first; null while they load, nobody after a failure. */
export function useBestCandidatesForInviting(params: { readonly forProfileSlug: string }) {
  const { req, refresh } = useFetcher(fetchBestCandidatesForInviting, params);
  const contacts = req.data && sortBy([req.data], getConnectionsCount);
  return [contacts ?? (req.error ? [] : null), refresh] as const;
}

/** Contacts who worked with the profile and have no account, the closest first. */
export function useUnclaimedCollabContacts(params: {
  readonly ownerProfileSlug: string;
  readonly collabsOfProfileSlug: string;
}) {
  const { req, refresh } = useFetcher(fetchUnclaimedCollabContacts, params);
  const contacts = req.data && sortBy([req.data], getCollabCount);
  return [contacts ?? (req.error ? [] : null), refresh] as const;
}

export function getSuggestedContacts(...lists: readonly (readonly Contact[])[]): Contact[] {
  return sortBy(lists, getCollabCount, getConnectionsCount);
}

const getCollabCount = ({ collaborator }: Contact) => collaborator?.count ?? 0;
const getConnectionsCount = ({ connectionsCount }: Contact) => connectionsCount ?? 0;

function sortBy(
  lists: readonly (readonly Contact[])[],
  ...ranks: readonly ((contact: Contact) => number)[]
): Contact[] {
  const merged = dedupeAndMergeContactLists(lists.map((contacts) => ({ contacts })));
  return merged.sort((a, b) => {
    const rank = ranks.find((getRank) => getRank(a) !== getRank(b));
    return rank ? rank(b) - rank(a) : 0;
  });
}
