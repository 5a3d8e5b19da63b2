import { isDigitalImageShotType, sortProfileModelDigitals } from '@/domain/measurements/modelDigitals';
import type { ProfileModelDigital } from '@/domain/profile/profile';

import { SHOT_TYPES } from './digitals/shotTypeInfo';

type ShotType = ProfileModelDigital['shotType'];

/** What the member edits at once: all photos, or one of the films. */
export type DigitalsEditor = 'images' | 'introVideo' | 'walkVideo';

/** What each editor shows. */
export const DIGITALS_EDITORS = {
  images: { mediaType: 'image' },
  introVideo: { mediaType: 'video', shotTypes: ['intro_video'] },
  walkVideo: { mediaType: 'video', shotTypes: ['walk_video'] },
} as const;

/** One tile of the strip; without a digital it is a place to fill. */
export interface DigitalStripItem {
  readonly shotType: ShotType;
  readonly digital: ProfileModelDigital | null;
  /** Photos that stand side by side make one band. */
  readonly joinsPrevious: boolean;
  readonly joinsNext: boolean;
}

export function getDigitalStripItems(
  digitals: readonly ProfileModelDigital[],
  isOwner: boolean,
): DigitalStripItem[] {
  const shown = sortProfileModelDigitals(digitals).map((digital) => ({
    shotType: digital.shotType,
    digital,
  }));
  const missing =
    isOwner && shown.length > 0
      ? SHOT_TYPES.filter((shotType) => !shown.some((item) => item.shotType === shotType))
      : [];
  const items = [...shown, ...missing.map((shotType) => ({ shotType, digital: null }))];
  const isPhoto = (item: (typeof items)[number] | undefined) =>
    Boolean(item?.digital && isDigitalImageShotType(item.shotType));
  return items.map((item, index) => ({
    ...item,
    joinsPrevious: isPhoto(item) && isPhoto(items[index - 1]),
    joinsNext: isPhoto(item) && isPhoto(items[index + 1]),
  }));
}

export function getDigitalsEditor(shotType: ShotType): DigitalsEditor {
  if (shotType === 'intro_video') return 'introVideo';
  return shotType === 'walk_video' ? 'walkVideo' : 'images';
}
