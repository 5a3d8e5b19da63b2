import type { Look } from './look';
import type { PictureId } from './pictureIds';

/** Everything that a picture follows from: the same order gives the same picture. */
export interface PictureOrder extends PictureId {
  readonly width: number;
  readonly height: number;
  /** The masthead of a cover or the name in a logo. */
  readonly title?: string;
  /** Whose face it is. */
  readonly look?: Look;
}
