import type { ContactListSource } from '@/core/vocabulary/enums';

import type { Db } from '../db';

/** Somebody of whom a member's contact book told us. */
export interface StoredContact {
  readonly id: number;
  readonly name: string;
  readonly emails: readonly string[];
  readonly phoneNumbers: readonly string[];
}

export interface StoredContactList {
  readonly id: number;
  readonly ownerId: number;
  readonly contactListSource: ContactListSource;
  dateLastSynced: number;
  contacts: readonly StoredContact[];
}

export class ContactLists {
  /** By contact: the member whom we took them for. They stay that, under whatever name or address they come. */
  readonly recognised = new Map<number, number>();
  private lists: readonly StoredContactList[] = [];
  private lastId = 0;

  by(ownerId: number): readonly StoredContactList[] {
    return this.lists.filter((list) => list.ownerId === ownerId);
  }

  byId(id: number): StoredContactList | null {
    return this.lists.find((list) => list.id === id) ?? null;
  }

  add(ownerId: number, contactListSource: ContactListSource): StoredContactList {
    this.lastId += 1;
    const list = { id: this.lastId, ownerId, contactListSource, dateLastSynced: 0, contacts: [] };
    this.lists = [...this.lists, list];
    return list;
  }

  /** Takes a whole contact book. Who was in it before keeps their id, and with it their invite. */
  fill(list: StoredContactList, contacts: readonly Omit<StoredContact, 'id'>[]) {
    const known = new Map(list.contacts.map((contact) => [getKey(contact), contact.id]));
    list.contacts = contacts.map((contact) => ({
      ...contact,
      id: known.get(getKey(contact)) ?? this.nextId(),
    }));
    list.dateLastSynced = Date.now();
  }

  remove(id: number) {
    this.lists = this.lists.filter((list) => list.id !== id);
  }

  private nextId(): number {
    this.lastId += 1;
    return this.lastId;
  }
}

const getKey = ({ name, emails, phoneNumbers }: Omit<StoredContact, 'id'>) =>
  [name, emails[0], phoneNumbers[0]].join('/');

export const contactLists = (_db: Db) => new ContactLists();
