import type { PictureOrder } from './pictureOrder';
import type { Size } from './size';

/** Work for a drawing thread: a picture to draw, or an uploaded file to scale into a box. */
export type DrawingTask =
  | { readonly order: PictureOrder }
  | { readonly file: Uint8Array; readonly box: Size };

export type DrawingResult = { readonly bytes: Uint8Array } | { readonly error: string };
