import type { Print } from '../pictures/prints';
import { DRESSY } from '../pictures/shots';
import type { Member } from '../profile/members';
import type { Random } from '../random';

/** The genres that the service approved, as it names them. */
export const GENRES: Readonly<Record<string, string>> = {
  ai: 'AI',
  'artistic-nude': 'Artistic Nude',
  beauty: 'Beauty',
  boudoir: 'Boudoir',
  'city-and-architecture': 'City & Architecture',
  documentary: 'Documentary',
  family: 'Family',
  fantasy: 'Fantasy',
  fashion: 'Fashion',
  'fine-art': 'Fine Art',
  fitness: 'Fitness',
  food: 'Food',
  glamour: 'Glamour',
  hair: 'Hair',
  'teen-and-kids-fashion': 'Teen & Kids Fashion',
  men: 'Men',
  nature: 'Nature',
  'performing-arts': 'Performing Arts',
  portrait: 'Portrait',
  product: 'Product',
  sport: 'Sport',
  street: 'Street',
  swimwear: 'Swimwear',
  transportation: 'Transportation',
  travel: 'Travel',
  underwater: 'Underwater',
  'visual-art': 'Visual Art',
  wedding: 'Wedding',
};

/** Stands among the tags of every work that the global feed shows. */
export const GLOBAL_FEED = 'global-feed';
export const SENSITIVE_GENRES: readonly string[] = ['artistic-nude', 'boudoir', 'glamour'];
/** The global feed leaves these to those who ask for them. */
export const SET_APART: readonly string[] = ['ai', 'teen-and-kids-fashion', 'family', ...SENSITIVE_GENRES];

/** These are about things; all others show people best. */
const ABOUT_THINGS: readonly string[] = ['product', 'nature', 'food'];

/** Whether a picture says at once what a genre is about. */
export const standsFor = (genre: string, { shot }: Print): boolean =>
  Boolean(shot.still) === ABOUT_THINGS.includes(genre);

const FREE_TAGS = [
  'film',
  'medium-format',
  'studio',
  'natural-light',
  'test-shoot',
  'monochrome',
  'new-faces',
];

/** The only ones who let machines draw. */
const AI_ARTISTS: readonly string[] = ['jonahtredwick', 'felicitymarchbanks'];

/** The genres that a picture shows, the main one first, then a free tag now and then. */
export function pickGenres({ shot, looks }: Print, poster: Member, r: Random): string[] {
  const fitting = getFittingGenres(shot.framing, shot.places, shot.outfit, shot.still, shot.pose);
  const man = looks[0]?.masculine && !DRESSY.includes(shot.outfit);
  const [main = 'fashion', ...rest] = [...(man && r.chance(0.5) ? ['men'] : []), ...r.some(fitting, 3)];
  const genres = [main, ...rest.slice(0, r.whole(0, 2))];
  if (r.chance(0.12) && AI_ARTISTS.includes(poster.profile.slug)) genres.unshift('ai');
  if (r.chance(0.15)) genres.push(r.pick(FREE_TAGS));
  return [...new Set(genres)];
}

function getFittingGenres(
  framing: string,
  places: readonly string[],
  outfit: string,
  still: string | undefined,
  pose: string,
): string[] {
  if (still === 'flowers') return ['nature', 'fine-art', 'wedding'];
  if (still === 'shoe') return ['product', 'product', 'fashion', 'teen-and-kids-fashion'];
  if (still) return ['product', 'product', 'beauty'];
  if (framing === 'torso') return ['glamour', 'boudoir', 'artistic-nude', 'fashion', 'fashion'];
  if (['eyes', 'lips'].includes(framing)) return ['beauty', 'beauty', 'visual-art'];
  if (framing === 'ear') return ['hair', 'beauty', 'product'];
  if (['bust', 'close'].includes(framing)) return ['portrait', 'portrait', 'beauty', 'hair', 'documentary'];
  if (places.some((place) => ['dunes', 'sea', 'dusk'].includes(place))) {
    return [
      'fashion',
      'travel',
      'fine-art',
      'nature',
      ...(outfit === 'gown' ? ['swimwear', 'underwater'] : []),
    ];
  }
  if (places.includes('arches') || places.includes('stairs'))
    return ['fashion', 'city-and-architecture', 'street'];
  if (places.includes('night') || places.includes('neon'))
    return ['street', 'fashion', 'visual-art', 'fantasy'];
  if (['armsUp', 'sway', 'floor'].includes(pose)) return ['fashion', 'performing-arts', 'fine-art'];
  if (pose === 'crouch') return ['fitness', 'sport', 'fashion'];
  if (outfit === 'ball') return ['fashion', 'wedding', 'fantasy'];
  return ['fashion', 'fashion', 'portrait', 'fine-art'];
}
