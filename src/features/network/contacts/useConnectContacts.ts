import { useEffect, useEffectEvent, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { ContactListSources } from '@/core/vocabulary/enums';

import type { ContactList } from '../contactList';
import { getCountOfContactsMissingPhoneNumberRegion } from './cleanContacts';
import { guessOwnerPhoneNumbersFromContacts } from './contactListApi';
import { dedupeAndMergeContactLists } from './dedupeAndMergeContactLists';
import { fetchContacts } from './deviceContacts';
import { useSyncContacts } from './useSyncContacts';

const DAY_MS = 24 * 60 * 60 * 1000;
/** The device's own contact book is the only one that the app connects. */
const SOURCE = ContactListSources.Android;
const platform = 'android';

interface ConnectContactsOptions {
  readonly viewerSession: LoggedInSession;
  /** Loads the lists without the people in them. */
  readonly omitContacts?: boolean;
  readonly onConnectError?: (error: Error) => void;
  readonly onConnectComplete?: (connect: { readonly showPrompt: boolean }) => void;
}

export type ConnectContactsState = ReturnType<typeof useConnectContacts>;

/**
 * The people that the member knows, as their contact books tell. A book that was handed over more than a day ago is
 * handed over again by itself, once for each showing. None of it is kept: neither in the store nor on the device.
 */
export function useConnectContacts(options: ConnectContactsOptions) {
  const { viewerSession, omitContacts, onConnectError, onConnectComplete } = options;
  const forProfileSlug = viewerSession.profile.slug;
  const apiClient = useApiClient();
  // Our team may look into a member's lists, with a phone of their own in hand.
  const isOwnPhone = useLoggedInSession().profile.id === viewerSession.profile.id;
  const { contactListsReq: listsReq, ...lists } = useSyncContacts(forProfileSlug, { omitContacts });
  const [connectReq, submit] = useSubmitRequest();

  const contactLists = listsReq.data && Object.values(listsReq.data).filter((list) => list !== null);
  const syncedContactList = listsReq.data?.[SOURCE] ?? null;

  const handOver = async (showPrompt: boolean) => {
    if (showPrompt) void trackEvent(viewerSession, { type: 'startedConnectContacts', data: { platform } });
    const contacts = await fetchContacts({ showPrompt });
    const counts = {
      platform,
      contactsMissingPhoneNumberRegionCount: getCountOfContactsMissingPhoneNumberRegion(contacts),
    };
    void trackEvent(
      viewerSession,
      showPrompt
        ? { type: 'finishedConnectContacts', data: { ...counts, contactCount: contacts.length } }
        : {
            type: 'connectContactsForResync',
            data: {
              ...counts,
              previousContactsCount: syncedContactList?.contacts.length ?? 0,
              contactsCount: contacts.length,
            },
          },
    );
    const failure = syncedContactList
      ? await lists.reSyncContactList(syncedContactList.id, contacts)
      : await lists.syncContactList(contacts, SOURCE);
    if (failure && showPrompt) throw failure;
    if (failure) return; // nobody asked for it, and the older list serves until the next time
    try {
      const phoneNumbers = await guessOwnerPhoneNumbersFromContacts(apiClient, { forProfileSlug });
      const data = { phoneNumbersCount: phoneNumbers.length };
      void trackEvent(viewerSession, { type: 'guessContactListOwnerPhoneNumbers', data });
    } catch {
      console.log('Guess contact failed');
    }
    onConnectComplete?.({ showPrompt });
  };

  /** Without a prompt, only what is due. */
  const connectContacts = async ({ showPrompt = true }: { readonly showPrompt?: boolean } = {}) => {
    if (!isOwnPhone) return;
    if (!showPrompt && !(syncedContactList && doesContactListNeedResync(syncedContactList))) return;
    const error = await submit(() => handOver(showPrompt));
    if (!error) return;
    reportError(error);
    if (showPrompt) {
      const data = { platform, error: error.message };
      void trackEvent(viewerSession, { type: 'failedConnectContacts', data });
    }
    onConnectError?.(error);
  };

  /** Gives the error if the service still holds the list. */
  const disconnectContacts = async (contactListId: number | null): Promise<Error | null> => {
    const id = contactListId ?? syncedContactList?.id;
    let failure: Error | null = null;
    await submit(async () => {
      if (id !== undefined) failure = await lists.deleteContactList(id);
    });
    return failure;
  };

  const wasCheckedRef = useRef(false);
  const isLoaded = listsReq.data !== null;
  const resyncOnce = useEffectEvent(() => {
    if (wasCheckedRef.current) return;
    wasCheckedRef.current = true;
    void connectContacts({ showPrompt: false });
  });
  useEffect(() => {
    if (isLoaded) resyncOnce();
  }, [isLoaded]);

  return {
    currentSource: SOURCE,
    syncedContactList,
    contactLists,
    allContacts: contactLists?.length
      ? dedupeAndMergeContactLists(contactLists).filter(
          ({ emails, phoneNumbers }) => emails.length + phoneNumbers.length > 0,
        )
      : null,
    loading: connectReq.loading || listsReq.loading || (!isLoaded && !listsReq.error),
    canConnect: isOwnPhone,
    readyToShowContacts: syncedContactList !== null,
    connecting: connectReq.loading,
    connectError: connectReq.error,
    contactListsError: listsReq.error,
    refreshContactLists: lists.refresh,
    connectContacts,
    disconnectContacts,
  };
}

function doesContactListNeedResync({ dateLastSynced }: Pick<ContactList, 'dateLastSynced'>): boolean {
  return Date.now() - dateLastSynced > DAY_MS;
}
