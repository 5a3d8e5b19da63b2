import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { ContactListSource } from '@/core/vocabulary/enums';
import type { Collaborator } from '@/domain/profile/collaborator';
import type { Profile } from '@/domain/profile/profile';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly contactListsBySlug?: KeyedRecord<readonly ContactList[]> | null;
  }
}

/** A person from one of the member's address books. */
export interface Contact {
  readonly id: number;
  readonly name: string;
  readonly emails: readonly string[];
  readonly phoneNumbers: readonly string[];
  /** The member who has this address or number. */
  readonly profile?: Profile;
  readonly collaborator?: Collaborator;
  readonly connectionsCount?: number;
}

export interface ContactList {
  readonly id: number;
  readonly contactListSource: ContactListSource;
  readonly dateLastSynced: number;
  readonly contacts: readonly Contact[];
}
