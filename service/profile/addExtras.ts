import type { Db } from '../db';
import { CITIES } from '../places/cities';
import { random } from '../random';
import { createPerson, createSlug } from './createMembers';
import { members } from './members';

const FIRST_ID = 2_000_000;
const FIRST_NAMES = [
  'Abena',
  'Bastien',
  'Clio',
  'Dunya',
  'Emrys',
  'Fenna',
  'Gaspard',
  'Hedda',
  'Ilse',
  'Jonas',
];
const MIDDLE_NAMES = ['Ada', 'Bo', 'Cai', 'Dee', 'Eli', 'Fay', 'Gia', 'Hal', 'Ivo', 'Jo'];
const LAST_NAMES = ['Arkwell', 'Brandtner', 'Corvane', 'Dellamare', 'Estermann', 'Fairlough', 'Grenadine'];
const TRADES = ['Model', 'Model', 'Photographer', 'Makeup Artist', 'Hair Stylist', 'Wardrobe Stylist'];

/** Fills the streets with people of whom nobody knows more than a name, a face and a size. */
export function addExtras(db: Db, count: number) {
  const all = db.get(members);
  const faces = all.all.filter(({ look, profile }) => look && profile.headshotUuid);
  const r = random('extras');
  for (let index = 0; index < count; index += 1) {
    const face = r.pick(faces);
    const name = `${r.pick(FIRST_NAMES)} ${r.pick(MIDDLE_NAMES)} ${r.pick(LAST_NAMES)}`;
    const extra = createPerson(
      db,
      {
        name,
        slug: `${createSlug(name)}${index}`,
        trade: r.pick(TRADES),
        city: r.pick(CITIES).locality,
        look: face.look!,
      },
      FIRST_ID + index,
    );
    // Their pictures are drawn already.
    extra.profile = { ...extra.profile, headshotUuid: face.profile.headshotUuid };
    all.add(extra);
  }
}
