import type { AssetSource } from './assets.types';

export interface StillImageProps {
  readonly source: AssetSource;
  /** Width and height. */
  readonly size: number;
}
