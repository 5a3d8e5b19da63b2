import type { TextKey } from '@/core/texts/texts';
import { t } from '@/core/texts/translations';
import type { ModelDigitalShotType } from '@/core/vocabulary/enums';
import type { ImageAssetName } from '@/ui/media/imageAssets';

interface ShotTypeInfo {
  readonly title: string;
  /** A sample of the shot. */
  readonly placeholderImage: ImageAssetName;
}

const SHOTS: Readonly<Record<ModelDigitalShotType, readonly [TextKey, ImageAssetName]>> = {
  headshot: ['headshot', 'digitalsHeadshot'],
  full_body: ['fullBodyShot', 'digitalsFullBodyFront'],
  half_turn: ['halfTurnShot', 'digitalsHalfTurn'],
  three_quarter_turn: ['threeQuarterTurnShot', 'digitalsThreeQuarterTurn'],
  intro_video: ['introVideo', 'digitalsIntroVideo'],
  walk_video: ['walkVideo', 'digitalsWalkVideo'],
};

/** In the order in which a model is asked for them. */
export const SHOT_TYPES = Object.keys(SHOTS) as ModelDigitalShotType[];

export function getShotTypeInfo(shotType: ModelDigitalShotType): ShotTypeInfo {
  const [titleKey, placeholderImage] = SHOTS[shotType];
  return { title: t(titleKey), placeholderImage };
}
