import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { type ApiResponse, extractRecord, extractRecords } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import type { ContactListSource } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

import type { Contact, ContactList } from '../contactList';
import type { DeviceContact } from './cleanContacts';

const MOST_FOUND_MEMBERS = 100;

interface ForProfile {
  /** The member's own. */
  readonly forProfileSlug: string;
}

export function fetchContactLists(
  apiClient: ApiClient,
  { forProfileSlug, omitContacts }: ForProfile & { readonly omitContacts?: boolean },
): Promise<ContactList[]> {
  const query = { omitContacts: omitContacts ? 'true' : undefined, contactListSources: '' };
  return apiClient.getRequiredRecords(apiPath`/v2/${forProfileSlug}/contact-lists`, 'contactList', query);
}

export async function syncContactList(
  apiClient: ApiClient,
  list: { readonly contactListSource: ContactListSource; readonly contacts: readonly DeviceContact[] },
): Promise<ContactList> {
  return extractContactList(await apiClient.post('/v2/contact-lists/sync', list));
}

export async function reSyncContactList(
  apiClient: ApiClient,
  list: { readonly contactListId: number; readonly contacts: readonly DeviceContact[] },
): Promise<ContactList> {
  return extractContactList(
    await apiClient.post(apiPath`/v2/contact-lists/${list.contactListId}/re-sync`, list),
  );
}

export async function deleteContactList(
  apiClient: ApiClient,
  { contactListId }: { readonly contactListId: number },
): Promise<void> {
  await apiClient.delete(apiPath`/v2/contact-lists/${contactListId}`);
}

/** Lets the service look for the member's own numbers in their contact book. */
export async function guessOwnerPhoneNumbersFromContacts(
  apiClient: ApiClient,
  { forProfileSlug }: ForProfile,
): Promise<readonly unknown[]> {
  const path = apiPath`/v2/${forProfileSlug}/phone-numbers/guess-from-contacts`;
  const phoneNumbers = extractRecords(await apiClient.post(path, {}), 'profilePhoneNumber');
  if (!phoneNumbers) throw new InvariantError('Expecting profile phone numbers in response');
  return phoneNumbers;
}

/** The members among the contacts. */
export async function fetchConnectedProfilesFromContacts(
  apiClient: ApiClient,
  { forProfileSlug }: ForProfile,
): Promise<Profile[]> {
  const path = apiPath`/v2/${forProfileSlug}/contact-list-profiles`;
  const profiles = await apiClient.getRecords<Profile>(path, 'profile', { limit: MOST_FOUND_MEMBERS });
  if (!profiles) throw new InvariantError('Expected profiles in response');
  return profiles;
}

export async function fetchBestCandidatesForInviting(
  apiClient: ApiClient,
  { forProfileSlug }: ForProfile,
): Promise<Contact[]> {
  const path = apiPath`/v2/${forProfileSlug}/contact-lists/best-invite-candidates`;
  const contacts = await apiClient.getRecords<Contact>(path, 'contactWithConnectionsCount');
  if (!contacts) throw new InvariantError('Missing contacts in best candidates response');
  return contacts;
}

/** Contacts who are credited beside a profile and have no account. */
export async function fetchUnclaimedCollabContacts(
  apiClient: ApiClient,
  {
    ownerProfileSlug,
    collabsOfProfileSlug,
  }: { readonly ownerProfileSlug: string; readonly collabsOfProfileSlug: string },
): Promise<Contact[]> {
  const path = apiPath`/v2/${ownerProfileSlug}/contact-lists/unclaimed-collab-contacts/${collabsOfProfileSlug}`;
  const contacts = await apiClient.getRecords<Contact>(path, 'contact');
  if (!contacts) throw new InvariantError('Missing contacts in unclaimed collaborators response');
  return contacts;
}

function extractContactList(response: ApiResponse): ContactList {
  const list = extractRecord<ContactList>(response, 'contactList');
  if (!list) throw new InvariantError('Missing contactList in response');
  return list;
}
