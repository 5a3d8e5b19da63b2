import type { CallSeed } from '../calls/callSeeds';
import type { Member } from '../profile/members';
import { random } from '../random';

/** Titles of calls, by their main genre, with what their picture shows. */
const THEMES: Readonly<Record<string, readonly (readonly [title: string, picture: string])[]>> = {
  fashion: [
    ['New Season', 'stride suit'],
    ['The Coat Issue', 'arches coat'],
    ['Borrowed Clothes', 'blocks suit'],
    ['Volume', 'ball full'],
    ['After Hours', 'night suit'],
    ['White on White', 'highKey cape'],
    ['Hats, Please', 'handToHat coat'],
    ['Dressed for Nobody', 'doorway gown'],
    ['Pleats', 'flash pleats full'],
    ['Soft Tailoring', 'armsFolded shirt'],
    ['In Pairs', 'painted still coat full'],
    ['Sequins Before Noon', 'curtain column'],
  ],
  portrait: [
    ['Faces', 'painted knit bust'],
    ['People We Like', 'window shirt'],
    ['Strangers', 'blinds bust'],
    ['Hands', 'handToFace half'],
    ['In Profile', 'gels bust'],
    ['Berets and Opinions', 'pleats bust'],
    ['Night Owls', 'night bust'],
    ['Sit Down for a Moment', 'painted seated'],
  ],
  beauty: [
    ['Skin', 'lips'],
    ['Eyes Only', 'eyes'],
    ['One Colour', 'spotlight close'],
    ['Bottles', 'perfume'],
    ['Eyes Closed', 'blinds close'],
    ['Earrings', 'ear'],
    ['No Retouching', 'curtain close'],
    ['Slicked Back', 'gels bust'],
    ['Under a Hat', 'gels close'],
  ],
  'fine-art': [
    ['Still', 'flowers'],
    ['Nothing Happens', 'dunes far'],
    ['Slow Pictures', 'window seated'],
    ['Figures in a Landscape', 'sea far'],
    ['Weight', 'floor'],
    ['Turned Away', 'ball knee'],
  ],
  men: [
    ['Menswear', 'stairs suit'],
    ['Brothers', 'seatedForward suit'],
    ['Rolled Sleeves', 'armsFolded shirt'],
    ['Off Duty', 'crouch knit'],
  ],
  street: [
    ['City Light', 'neon'],
    ['On the Way Home', 'stairs stride'],
    ['Last Train', 'night bust'],
    ['Meet Me at the Steps', 'stairs coat half'],
    ['Two in the City', 'night knee'],
  ],
  hair: [
    ['Hair, Mostly', 'ear'],
    ['Buns', 'seamless close'],
    ['The Cut', 'painted knit bust'],
    ['Back of the Head', 'seamless coat bust'],
    ['Wet Look', 'blinds close'],
  ],
  travel: [
    ['Far From Home', 'sea gown far'],
    ['The Long Way', 'dusk reach'],
    ['Off Season', 'sea pleats'],
    ['An Hour of Sand', 'dunes far'],
    ['Windward', 'dunes low'],
  ],
  product: [
    ['Objects', 'pearls'],
    ['A Pair of Shoes', 'shoe'],
    ['Scent', 'perfume'],
    ['Cut Flowers', 'flowers'],
  ],
  wedding: [
    ['Yes', 'armsUp ball'],
    ['Small Weddings', 'doorway gown'],
    ['The Dress', 'seamless gown full'],
    ['Bouquets', 'flowers'],
  ],
  'visual-art': [
    ['Colour Theory', 'gels'],
    ['Cut-Outs', 'spotlight column knee'],
    ['Electric', 'neon column'],
    ['Circles', 'gels close'],
  ],
};
const GENRES = Object.keys(THEMES);

/** Days until a call closes: many are over, most close within weeks, some never do. */
const CLOSINGS = [-200, -120, -60, -20, -5, 1.25, 4, 9, 16, 24, 40, 70, null, null];
const PRICES = [[0], [0], [0], [0, 15], [0, 25], [9], [12, 29], [19], [35, 79]];
const MEDIA = ['digital', 'digital', 'web', 'print', 'social'] as const;

/** What a small magazine asks for. */
export function inventCalls({ id, profile }: Member): CallSeed[] {
  const isElsewhere = profile.securityLevel === 0;
  const r = random('press calls', id);
  const genres = r.some(GENRES, isElsewhere ? 2 : r.whole(2, 6));
  return genres.map((genre, index) => {
    const [title, picture] = r.pick(THEMES[genre] ?? []);
    return {
      magazine: profile.slug,
      slug: `${genre}-${index + 1}`,
      title,
      medium: r.pick(MEDIA),
      genres: [genre, ...r.some(GENRES, r.whole(0, 2)).filter((other) => other !== genre)],
      picture,
      closesIn: r.pick(CLOSINGS),
      opensIn: r.chance(0.02) ? r.whole(2, 20) : undefined,
      prices: r.pick(PRICES),
      exclusive: r.chance(0.2),
      isDraft: r.chance(0.02),
      isListing: isElsewhere || r.chance(0.04),
      isSensitive: r.chance(0.02),
      isForPros: r.chance(0.12),
    };
  });
}
