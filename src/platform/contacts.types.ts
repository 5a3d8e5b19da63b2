/** Somebody in the device's contact book, as the member wrote them down. */
export interface PhoneBookContact {
  readonly id: string;
  readonly name: string;
  readonly emails: readonly string[];
  readonly phoneNumbers: readonly {
    readonly number: string;
    /** Such as "US"; most systems don't tell. */
    readonly countryCode: string | null;
  }[];
}

/** Only "granted" lets the app read the contacts. */
export type ContactsPermission = 'granted' | 'denied' | 'undetermined';
