import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';

import type { ContactsPermission, PhoneBookContact } from './contacts.types';

export async function getPermission(): Promise<ContactsPermission> {
  return (await getPermissionsAsync()).status;
}

/** The system asks the member once; then it answers for them. */
export async function askPermission(): Promise<ContactsPermission> {
  return (await requestPermissionsAsync()).status;
}

export async function readAll(): Promise<PhoneBookContact[]> {
  const fields = [ContactField.FULL_NAME, ContactField.EMAILS, ContactField.PHONES] as const;
  const contacts = await Contact.getAllDetails(fields);
  return contacts.map(({ id, fullName, emails, phones }) => ({
    id,
    name: fullName ?? '',
    emails: emails.flatMap(({ address }) => address ?? []),
    phoneNumbers: phones.flatMap(({ number }) => (number ? { number, countryCode: null } : [])),
  }));
}
