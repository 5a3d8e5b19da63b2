import { ana } from '../../../../test/members';
import type { Contact } from '../contactList';
import { cleanContacts } from './cleanContacts';
import { getContactFamiliarName } from './contactMessages';
import { getContactNote } from './contactRow';
import { dedupeAndMergeContactLists } from './dedupeAndMergeContactLists';
import { formatPhoneNumber } from './formatPhoneNumber';
import { searchContacts } from './searchContacts';

const createContact = (name: string, more: Partial<Contact> = {}): Contact => ({
  id: 1,
  name,
  emails: [],
  phoneNumbers: [],
  ...more,
});
const collaborator = (count: number, securityLevel = 0) => ({ profile: { ...ana, securityLevel }, count });

test('only contacts whom the service can tell apart and reach are sent', () => {
  const number = { number: '555 0100', countryCode: null };
  const contacts = [
    { id: '1', name: 'Ben', emails: ['ben@', 'ben@example.com '], phoneNumbers: [number] },
    { id: '2', name: 'Cleo', emails: ['cleo'], phoneNumbers: [{ number: '', countryCode: 'US' }] },
    { id: '', name: 'Dan', emails: [], phoneNumbers: [number] },
    { id: '4', name: '', emails: [], phoneNumbers: [number] },
  ];
  expect(cleanContacts(contacts, 'PT')).toEqual([
    {
      contactListSourceInternalId: '1',
      name: 'Ben',
      emails: ['ben@example.com'],
      phoneNumbers: [{ phoneNumber: '555 0100', defaultRegion: 'PT' }],
    },
  ]);
});

test.each([
  { names: ['Zoë Àlvarez', 'zoe alvarez ', 'ZOE [ALVAREZ]'], people: 1 },
  { names: ['Ann-Marie Lo', 'Ann Marie Lo'], people: 2 },
  { names: ['Мария', 'Анна', ' мария'], people: 2 },
  { names: ['Катя MUA', 'Света MUA'], people: 2 },
  { names: ['मीना MUA', 'मोना MUA'], people: 2 }, // their vowels are marks
  { names: ['🎨', '🎬'], people: 2 },
])('$names are $people', ({ names, people }) => {
  const lists = names.map((name) => ({ contacts: [createContact(name)] }));
  expect(dedupeAndMergeContactLists(lists)).toHaveLength(people);
});

test('who stands in two contact books keeps the best of both', () => {
  const first = createContact('Ben Ito', { emails: ['a@x.example'], collaborator: collaborator(3) });
  const second = createContact('ben ito', {
    id: 2,
    emails: ['a@x.example', 'b@x.example'],
    collaborator: collaborator(5),
    connectionsCount: 4,
    profile: ana,
  });
  expect(dedupeAndMergeContactLists([{ contacts: [first] }, { contacts: [second] }])).toEqual([
    { ...second, id: 1, name: 'Ben Ito' },
  ]);
});

test.each([
  { number: '555 0100', region: 'US', reads: '555 0100' },
  { number: '+12125550147', region: 'CA', reads: '(212) 555-0147' },
  { number: '+12125550147', region: 'PT', reads: '+1 (212) 555-0147' },
  { number: '+79165550147', region: null, reads: '+7 916 555-01-47' },
  { number: '+442079460018', region: 'GB', reads: '207 9460018' },
  { number: '+447700900318', region: 'US', reads: '+44 7700 900318' },
  { number: '+351912555014', region: 'PT', reads: '+351912555014' },
])('$number reads $reads in $region', ({ number, region, reads }) => {
  expect(formatPhoneNumber(number, region)).toBe(reads);
});

test.each([
  { text: 'an', finds: ['Ana Ruiz', 'Joan', 'Susan Anders'] },
  { text: 'Joan', finds: ['Joan'] },
  { text: 'RUIZ', finds: ['Ana Ruiz'] },
  { text: '555', finds: ['Joan'] },
  { text: 'a ', finds: ['Ana Ruiz'] },
  { text: 'Joan ', finds: ['Joan'] }, // as a keyboard completes it
  { text: '(212) 555-01', finds: ['Joan'] },
  { text: '0212 555', finds: ['Joan'] },
  { text: '٠٢١٢ ٥٥٥', finds: ['Joan'] },
  { text: 'İpek', finds: ['Ipek Isık'] },
  { text: 'ipek işık', finds: ['Ipek Isık'] },
  { text: '(', finds: [] },
])('"$text" finds $finds', ({ text, finds }) => {
  const contacts = [
    createContact('Joan', { phoneNumbers: ['+12125550147'] }),
    createContact('Susan Anders'),
    createContact('Ána Ruiz'),
    createContact('İpek Işık'),
  ];
  const names = searchContacts(contacts, text).map(({ name }) =>
    name.normalize('NFD').replace(/\p{M}/gu, ''),
  );
  expect([...names].sort()).toEqual(finds);
  if (text === 'an') expect(names[0]).toBe('Ana Ruiz'); // begins with it
});

test.each([
  { name: ' Ben Ito ', called: 'Ben' },
  { name: 'Ito, Ben', called: 'Ben' },
  { name: 'Ito, Ben Kenji', called: 'Ito' },
  { name: 'ben@example.com', called: null },
  { name: 'Ben 2', called: null },
])('"$name" is greeted as $called', ({ name, called }) => {
  expect(getContactFamiliarName(name)).toBe(called);
});

test.each([
  { contact: { collaborator: collaborator(9, 30) }, reads: 'Already on Pelgra' },
  { contact: { profile: ana }, pastInvite: 'token', reads: 'Already on Pelgra' },
  { contact: { collaborator: collaborator(2) }, pastInvite: 'token', reads: 'Invited just now' },
  { contact: { collaborator: collaborator(2) }, reads: '2 collabs with you' },
  { contact: { collaborator: collaborator(0) }, reads: 'Photographer' },
  { contact: { connectionsCount: 1 }, reads: '1 connection on Pelgra' },
  { contact: { emails: ['ben@example.com'] }, reads: 'ben@example.com' },
])('a row says "$reads"', ({ contact, pastInvite = null, reads }) => {
  const shown = createContact('Ben', contact);
  expect(getContactNote({ contact: shown, pastInvite, phoneNumber: null, regionCode: 'US' })).toBe(reads);
});
