import type { Triple } from './maths';
import type { Mesh } from './mesh';
import type { Stage } from './sets';

/** Everything that the camera needs to know. */
export interface Scene extends Omit<Stage, 'build' | 'reach'> {
  readonly mesh: Mesh;
  readonly camera: {
    readonly eye: Triple;
    readonly target: Triple;
    /** Height of the frame at the target's distance. */
    readonly lens: number;
    readonly tilt: number;
  };
  /** Shadows fall within `reach` of the centre. */
  readonly centre: Triple;
  readonly reach: number;
}
