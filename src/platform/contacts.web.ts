import type { ContactsPermission, PhoneBookContact } from './contacts.types';
import { localHost, settings } from './settings';

interface PhoneBook {
  readonly permission: ContactsPermission;
  readonly contacts: PhoneBookContact[];
}

/** Browsers have no contact book; the stand-in for the service lends them one. */
async function fetchPhoneBook() {
  const host = settings.apiUrl || `${localHost}:9000`;
  return (await (await fetch(`${host}/stand-in/phone-book`)).json()) as PhoneBook;
}

let isAsked = false;

export async function getPermission(): Promise<ContactsPermission> {
  return isAsked ? askPermission() : 'undetermined';
}

export async function askPermission(): Promise<ContactsPermission> {
  isAsked = true;
  return (await fetchPhoneBook()).permission;
}

export async function readAll(): Promise<PhoneBookContact[]> {
  return (await fetchPhoneBook()).contacts;
}
