import { getPrint } from '../pictures/prints';
import { DRESSY, type Shot } from '../pictures/shots';

/** What one can say about a picture. */
type Trait =
  | 'any'
  | 'person'
  | 'figure'
  | 'coat'
  | 'dress'
  | 'hat'
  | 'outside'
  | 'studio'
  | 'window'
  | 'colour'
  | 'still';

/** Lines that fit pictures with a trait. */
export type Lines = Readonly<Partial<Record<Trait, readonly string[]>>>;

const PLACES: readonly (readonly [Trait, readonly string[]])[] = [
  ['outside', ['dusk', 'sea', 'dunes', 'arches', 'stairs', 'garden', 'doorway']],
  ['studio', ['seamless', 'painted', 'highKey', 'curtain', 'flash', 'blocks', 'spotlight']],
  ['window', ['window', 'blinds']],
  ['colour', ['neon', 'gels', 'night']],
];
const WHOLE_FIGURES: readonly Shot['framing'][] = ['far', 'full', 'low', 'high', 'knee', 'half', 'seated'];

const known = new Map<Shot, readonly Trait[]>();

/** The lines that are true of a print; of uploaded files nobody knows what they show. */
export function getFitting(lines: Lines, print: number | null): readonly string[] {
  const traits = print === null ? ['any' as const] : getTraits(getPrint(print).shot);
  return traits.flatMap((trait) => lines[trait] ?? []);
}

function getTraits(shot: Shot): readonly Trait[] {
  const traits = known.get(shot) ?? findTraits(shot);
  known.set(shot, traits);
  return traits;
}

function findTraits({ still, outfit, hat, framing, places }: Shot): readonly Trait[] {
  if (still) return ['any', 'still'];
  const where = PLACES.filter(([, names]) => places.every((place) => names.includes(place)));
  const traits: Trait[] = ['any', 'person', ...where.map(([trait]) => trait)];
  if (hat) traits.push('hat');
  if (!WHOLE_FIGURES.includes(framing)) return traits;
  traits.push('figure');
  if (outfit === 'coat') traits.push('coat');
  if (DRESSY.includes(outfit)) traits.push('dress');
  return traits;
}
