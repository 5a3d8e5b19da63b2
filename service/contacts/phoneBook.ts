import type { ContactsPermission, PhoneBookContact } from '@/platform/contacts.types';

import type { Db } from '../db';

/** Name, number and address, as people write them down: some are members here, some only on a photo's credits. */
const ENTRIES: readonly (readonly [name: string, number?: string, email?: string])[] = [
  ['Yuna Seokjeong', '+351 912 555 014', 'yunaseokjeong@example.com'],
  ['Etienne V. (styling)', undefined, 'etiennevaucressonne@example.com'],
  ['Noor Haddadine', '+33 655 501 72 18', 'noorhaddadine@example.com'],
  ['Silvan Kerbachner', undefined, 'silvankerbachner@example.com'],
  ['Saoirse Kilbannon', '+353 85 555 0131', 'saoirsekilbannon@example.com'],
  ['Hugo Ferreirinho', '+351 934 555 092', 'hugoferreirinho@example.com'],
  ['Sylvie Tremblecourt', '(514) 555-0136'],
  ['Juniper Okafor-Lindh', undefined, 'juniperokaforlindh@example.com'],
  ['Amara Delacroix-Boone', '(212) 555-0147', 'amara@boone-studio.example'],
  ['Anselm Ruiz', '(646) 555-0163', 'anselm.ruiz@example.org'],
  ['Bex Thornquist', '+44 7700 900 318'],
  ['Camille Orsini', '+33 755 501 44 09', 'camille@orsini.example'],
  ['Dad', '(917) 555-0102'],
  ['Dentist', '+351 213 555 700'],
  ['Delphine Achterberg', undefined, 'delphine.achterberg@example.org'],
  ['Eero Lahtinen', '+358 50 555 0177', 'eero@lahtinen.example'],
  ['Farida Belkacem', '+33 655 501 90 33'],
  ['Giulia Montefalco', '+39 331 555 0184', 'giulia.montefalco@example.org'],
  ['Haruka Minegishi', '+81 90 5550 0126', 'haruka@minegishi.example'],
  ['Ines Valadares', '+351 961 555 048', 'ines.valadares@example.org'],
  ['Jonah Prescott-Hale', '(310) 555-0119', 'jonah@prescotthale.example'],
  ['Kasia Wolny', '+48 601 555 037'],
  ['Leander Voss', '+49 151 5550 1923', 'leander.voss@example.org'],
  ['Mathilde Grünewald', '+49 160 5550 8471', 'mathilde@gruenewald.example'],
  ['Nadia Serghini', undefined, 'nadia.serghini@example.org'],
  ['Oona Rautavaara', '+358 40 555 0169'],
  ['Perla Quintanilla', '+34 612 555 098', 'perla@quintanilla.example'],
  ['Rafe Ellingworth', '+44 7700 900 442', 'rafe@ellingworth.example'],
  ['Studio Alcântara', '+351 213 555 812', 'bookings@studioalcantara.example'],
  ['Taxi', '+351 217 555 100'],
  ['Tomasz Zielak', '+48 502 555 074', 'tomasz.zielak@example.org'],
  ['Ulla Brandvold', '+47 912 55 018', 'ulla@brandvold.example'],
  ['Vasco Teixeira-Lobo', '+351 918 555 207', 'vasco.lobo@example.org'],
  ['Wren Castellane', '(718) 555-0155', 'wren@castellane.example'],
  ['Xiomara Del Pozo', '+34 655 555 013'],
  ['Yannick Tessier', '+33 655 501 27 61', 'yannick.tessier@example.org'],
  ['Zsófia Várkonyi', '+36 20 555 0142', 'zsofia@varkonyi.example'],
  ['Мария Оленева', '+7 916 555 01 47', 'maria.oleneva@example.org'],
  ['山下 千尋', '+81 80 5550 0173'],
  ['', '+351 912 555 999'],
];

export const PHONE_BOOK: readonly PhoneBookContact[] = ENTRIES.map(([name, number, email], index) => ({
  id: String(index + 1),
  name,
  emails: email ? [email] : [],
  phoneNumbers: number ? [{ number, countryCode: null }] : [],
}));

/** The contact book that a browser has in the place of a phone's own, and whether the member lets the app read it. */
export const phoneBook = (
  _db: Db,
): { permission: ContactsPermission; contacts: readonly PhoneBookContact[] } => ({
  permission: 'granted',
  contacts: PHONE_BOOK,
});
