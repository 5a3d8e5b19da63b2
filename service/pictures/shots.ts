import type { HairStyle } from './studio/person';
import type { PoseName } from './studio/poses';
import type { Hat, OutfitName } from './studio/wardrobe';

export type Framing =
  | 'far'
  | 'full'
  | 'low'
  | 'high'
  | 'knee'
  | 'half'
  | 'torso'
  | 'eyes'
  | 'lips'
  | 'ear'
  | 'bust'
  | 'close'
  | 'seated';

/** A decision that a photographer made; the seed of a picture casts, dresses and lights it anew. */
export interface Shot {
  /** Sets that suit it, one of which is chosen. */
  readonly places: readonly string[];
  readonly pose: PoseName;
  readonly outfit: OutfitName;
  readonly framing: Framing;
  /** How far the body turns from the camera, in radians. */
  readonly turn: number;
  /** Yaw, pitch and roll of the head, where the pose's own does not serve. */
  readonly look?: readonly [number, number, number];
  readonly hair?: HairStyle;
  readonly hat?: Hat['kind'];
  readonly seat?: boolean;
  readonly closed?: boolean;
  /** Pose of a second figure. */
  readonly duo?: PoseName;
  /** A thing on a plinth in place of a figure. */
  readonly still?: string;
}

const STUDIOS = 'seamless painted highKey';
const HARD = 'flash blocks spotlight';
const DIM = 'neon gels night';

const shot = (
  places: string,
  pose: PoseName,
  outfit: OutfitName,
  framing: Framing,
  turn: number,
  extras: Partial<Shot> = {},
): Shot => ({ places: places.split(' '), pose, outfit, framing, turn, ...extras });

const still = (thing: string): Shot => ({ ...shot('', 'still', 'coat', 'full', 0), still: thing });

export const SHOTS: readonly Shot[] = [
  shot(STUDIOS, 'contrapposto', 'gown', 'full', 0.3),
  shot(HARD, 'armsUp', 'column', 'knee', -0.2),
  shot('dusk sea', 'sway', 'ball', 'full', 0.5),
  shot('window', 'still', 'suit', 'knee', 0.7),
  shot(STUDIOS, 'still', 'coat', 'bust', 2.6, { look: [0, 0, 0] }),
  shot(DIM, 'handToFace', 'suit', 'half', 0.4),
  still('flowers'),
  shot('arches', 'stride', 'coat', 'full', 0.5),
  shot('painted curtain', 'seatedForward', 'suit', 'seated', 0.35, { seat: true }),
  shot('seamless spotlight', 'still', 'column', 'close', 1.35, { look: [0, -0.06, 0], hair: 'bun' }),
  shot('dunes', 'reach', 'cape', 'far', 0.4),
  shot('flash', 'handsOnHips', 'pleats', 'full', 0),
  shot('doorway', 'contrapposto', 'gown', 'full', 0.2),
  shot(STUDIOS, 'handToHat', 'coat', 'half', 0.4, { hat: 'wide' }),
  still('perfume'),
  shot('night', 'still', 'coat', 'bust', -0.5, { look: [0.3, 0.02, 0] }),
  shot('blocks flash', 'sway', 'suit', 'full', 0),
  shot('window blinds', 'armsFolded', 'shirt', 'half', 0.3),
  shot('garden', 'still', 'pleats', 'knee', 2.5, { look: [0.8, 0, 0] }),
  shot('highKey', 'stride', 'ball', 'full', 1.1),
  shot('spotlight gels', 'still', 'suit', 'close', 0, { look: [0, 0.1, 0.05], hat: 'disc' }),
  shot('sea dusk', 'still', 'gown', 'far', 2.9),
  shot('seamless', 'crouch', 'knit', 'seated', 0.5),
  still('pearls'),
  shot('curtain', 'handsOnHips', 'column', 'full', -0.4),
  shot('stairs', 'stride', 'suit', 'full', 0.15),
  shot('painted', 'still', 'knit', 'bust', 0.9, { look: [-0.5, 0, 0.04] }),
  shot('neon', 'armsUp', 'column', 'half', 0.3),
  shot('highKey seamless', 'contrapposto', 'cape', 'full', 0.2, { hat: 'disc' }),
  shot('flash blocks', 'floor', 'suit', 'seated', 0.2),
  shot('arches', 'handToHat', 'gown', 'full', 0.6, { hat: 'wide' }),
  still('shoe'),
  shot('seamless painted', 'still', 'coat', 'full', 0.3, { duo: 'contrapposto' }),
  shot('gels', 'still', 'column', 'bust', 1.4, { look: [0, -0.12, 0], hair: 'slick' }),
  shot('stairs garden', 'still', 'coat', 'half', 0.3, { hat: 'beret' }),
  shot('dusk', 'reach', 'cape', 'low', 0.5),
  shot('window', 'seated', 'shirt', 'seated', 0.7, { seat: true }),
  shot('flash', 'still', 'pleats', 'bust', 0.2, { look: [0.15, 0, 0.12], hat: 'beret' }),
  shot('sea', 'stride', 'pleats', 'full', 0.9),
  shot('blinds', 'still', 'suit', 'bust', 0.5, { look: [0.2, 0.05, 0] }),
  shot('seamless blocks', 'armsUp', 'ball', 'full', 3),
  shot('night neon', 'still', 'suit', 'knee', 0.4, { duo: 'handToFace' }),
  shot('dunes sea', 'sway', 'gown', 'low', -0.3),
  shot('seamless curtain', 'handToFace', 'knit', 'close', 0.2, { look: [-0.3, 0.06, -0.1] }),
  shot('highKey', 'still', 'coat', 'high', 0.3, { hat: 'wide' }),
  shot('painted', 'contrapposto', 'ball', 'knee', 2.8, { look: [1.1, 0, 0] }),
  shot('seamless flash', 'still', 'column', 'lips', 0, { look: [0.2, 0, 0] }),
  shot('gels seamless', 'still', 'column', 'eyes', 0, { look: [-0.25, 0, 0.1] }),
  shot('painted spotlight', 'still', 'column', 'ear', 1.2, { look: [0.1, 0, 0], hair: 'bun' }),
  shot('window seamless', 'handsOnHips', 'gown', 'torso', 0.4),
  shot('blinds gels', 'handToFace', 'column', 'close', 0.1, {
    look: [0.2, -0.1, 0.1],
    closed: true,
    hair: 'slick',
  }),
  shot('painted blocks', 'handsOnHips', 'suit', 'torso', 0.2),
];

/** Outfits that only women wear in these pictures. */
export const DRESSY: readonly string[] = ['gown', 'ball', 'column', 'pleats'];
