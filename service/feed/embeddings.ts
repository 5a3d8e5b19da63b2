import { describeColours } from '../pictures/colourStories';
import { getPrint } from '../pictures/prints';
import type { StoredWork } from '../work/works';
import { GENRES } from './genres';

/** What a picture may be about: each line is one direction, and all its words point there. */
const IDEAS: readonly string[] = [
  ...Object.keys(GENRES),
  'gown dress evening long',
  'ball skirt wide princess',
  'column sequin glitter sparkle',
  'pleats skirt pleated',
  'coat wool winter jacket leather',
  'suit tailoring trousers blazer menswear',
  'knit sweater turtleneck',
  'shirt cotton',
  'cape cloak',
  'hat beret brim',
  'flowers flower tulip vase bouquet',
  'perfume bottle glass',
  'pearls necklace jewelry',
  'shoe shoes heel heels',
  'sea beach ocean water summer',
  'dunes desert sand',
  'dusk sunset evening sky',
  'night city lights bokeh',
  'neon glow',
  'gels colour color tones',
  'red scarlet crimson',
  'orange rust',
  'yellow gold mustard',
  'green olive emerald',
  'blue navy teal',
  'purple lilac violet plum',
  'pink rose blush',
  'beige cream brown nude',
  'garden green nature',
  'arches architecture wall',
  'stairs steps',
  'curtain drapery velvet',
  'window shadow light lighting dramatic',
  'blinds stripes shadow',
  'close closeup face eyes lips skin makeup eyeshadow',
  'bust portrait face head',
  'full body figure standing',
  'far landscape small',
  'seated sitting chair',
  'floor lying crouch',
  'armsup dance dancer movement jump sway',
  'stride walking runway',
  'duo two couple friends',
  'man male men',
  'woman female women',
  'monochrome black white grey gray silver',
];

export const DIMENSIONS = IDEAS.length;

const directions = new Map<string, number[]>();
IDEAS.forEach((words, index) => {
  for (const word of words.split(/[ -]/)) directions.set(word, [...(directions.get(word) ?? []), index]);
});

/** A text as a point among the ideas, of length 1; words that nobody knows say nothing. */
export const embedText = (text: string): number[] => locate(findIdeas(text));

/** The ideas that a text speaks of, as often as it does. */
const findIdeas = (text: string): readonly number[] =>
  text
    .toLowerCase()
    .split(/[^a-z]+/)
    .flatMap((word) => directions.get(word) ?? directions.get(word.replace(/s$/, '')) ?? []);

function locate(ideas: readonly number[]): number[] {
  const point = IDEAS.map(() => 0);
  for (const idea of ideas) point[idea] = (point[idea] ?? 0) + 1;
  const length = Math.sqrt(point.reduce((sum, value) => sum + value * value, 0)) || 1;
  return point.map((value) => value / length);
}

const embedded = new WeakMap<StoredWork, number[]>();
/** Thousands of works are described in the same few phrases. */
const ideasByPhrase = new Map<string, readonly number[]>();

/** A work as a point among the same ideas: what is in its picture, and its genres. */
export function embedWork(work: StoredWork): number[] {
  const known = embedded.get(work);
  if (known) return known;
  const ideas = describe(work).flatMap((phrase) => {
    const found = ideasByPhrase.get(phrase) ?? findIdeas(phrase);
    ideasByPhrase.set(phrase, found);
    return found;
  });
  const point = locate(ideas);
  embedded.set(work, point);
  return point;
}

function describe({ uuid, print, tags, caption }: StoredWork): readonly string[] {
  if (print === null) return [...tags, caption ?? ''];
  const { shot, looks } = getPrint(print);
  const colours = describeColours(uuid);
  if (shot.still) return [...tags, shot.still, shot.still, colours, colours];
  const who = looks.map(({ masculine }) => (masculine ? 'man' : 'woman'));
  const extras = [shot.hat ? 'hat' : '', shot.duo ? 'duo' : ''];
  return [
    ...tags,
    colours,
    colours,
    shot.outfit,
    shot.outfit,
    ...shot.places,
    shot.framing,
    shot.pose,
    ...who,
    ...extras,
  ];
}

/** 0 for the same direction, up to 1 for nothing in common. */
export function getDistance(one: readonly number[], other: readonly number[]): number {
  return 1 - one.reduce((sum, value, index) => sum + value * (other[index] ?? 0), 0);
}
