import type { Random } from '../../random';
import type { Backdrop } from './backdrops';
import type { Triple } from './maths';
import type { Mesh } from './mesh';
import { OUTDOOR_SETS } from './outdoorSets';
import type { Palette } from './palettes';
import { STUDIO_SETS } from './studioSets';

/** The lamps of a set, as far as they differ from the usual ones. */
export interface Lamps {
  readonly key?: Triple;
  readonly from?: Triple;
  /** How soft its shadows are. */
  readonly soft?: number;
  /** A second lamp behind the figure, and where it stands. */
  readonly rim?: Triple;
  readonly back?: Triple;
  /** The light that comes from all over, from above and from below. */
  readonly above?: Triple;
  readonly below?: Triple;
}

interface SetPlan {
  readonly lamps: Lamps;
  readonly backdrop: Backdrop;
  /** What stands in it beside the figure. */
  readonly build?: (mesh: Mesh) => void;
  /** How far its shadows reach. */
  readonly reach?: number;
}

/** `side` is the side that the light comes from, 1 or -1. */
export type SetPlanner = (palette: Palette, side: number, r: Random) => SetPlan;

/** A place to photograph in, ready for the camera. */
export interface Stage {
  readonly key: { readonly from: Triple; readonly color: Triple; readonly soft: number };
  readonly rim: { readonly from: Triple; readonly color: Triple };
  readonly above: Triple;
  readonly below: Triple;
  readonly backdrop: Backdrop;
  readonly build?: (mesh: Mesh) => void;
  readonly reach?: number;
}

const SETS: Readonly<Record<string, SetPlanner>> = { ...STUDIO_SETS, ...OUTDOOR_SETS };

export function createStage(name: string, r: Random, palette: Palette, side: number): Stage {
  const plan = SETS[name];
  if (!plan) throw new Error(`There is no set called "${name}"`);
  const { lamps, ...rest } = plan(palette, side, r);
  const {
    key = [1.9, 1.82, 1.7],
    from = [0.75, 0.75, 0.8],
    soft = 3,
    rim = [0.4, 0.4, 0.45],
    back = [-0.8, 0.5, -0.8],
    above = [0.34, 0.35, 0.38],
    below = [0.16, 0.15, 0.14],
  } = lamps;
  return {
    key: { from: [from[0] * side, from[1], from[2]], color: key, soft },
    rim: { from: [back[0] * side, back[1], back[2]], color: rim },
    above,
    below,
    ...rest,
  };
}
