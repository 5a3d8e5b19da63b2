import { apiPath } from '@/core/api/apiPath';
import { config } from '@/core/settings/config';

const VIDEO_SHOT_TYPES = ['intro_video', 'walk_video'];
const IMAGE_SHOT_TYPES = ['headshot', 'full_body', 'half_turn', 'three_quarter_turn'];
/** In the order in which a model card shows them. */
const SHOT_TYPES = [...VIDEO_SHOT_TYPES, ...IMAGE_SHOT_TYPES];

/** The width of a digital's tile, as a part of its height. */
export const MODEL_DIGITAL_ASPECT_RATIO = 10 / 19;

interface Digital {
  readonly shotType: string;
}

export function isDigitalImageShotType(shotType: string): boolean {
  return IMAGE_SHOT_TYPES.includes(shotType);
}

export function isDigitalVideoShotType(shotType: string): boolean {
  return VIDEO_SHOT_TYPES.includes(shotType);
}

export function areDigitalsImagesComplete(digitals: readonly Digital[]): boolean {
  return hasAllShots(digitals, IMAGE_SHOT_TYPES);
}

export function areDigitalsVideosComplete(digitals: readonly Digital[]): boolean {
  return hasAllShots(digitals, VIDEO_SHOT_TYPES);
}

export function sortProfileModelDigitals<TDigital extends Digital>(
  digitals: readonly TDigital[],
): TDigital[] {
  return [...digitals].sort((a, b) => SHOT_TYPES.indexOf(a.shotType) - SHOT_TYPES.indexOf(b.shotType));
}

/** Where the intro and the walk of a model play from. */
export function getProfileModelDigitalVideoUrl(slug: string, shotType: string): string {
  const path = apiPath`/v2/profiles/${slug}/model-digital-video`;
  return `${config.apiUrl}/api${path}?shotType=${encodeURIComponent(shotType)}`;
}

function hasAllShots(digitals: readonly Digital[], shotTypes: readonly string[]): boolean {
  return shotTypes.every((shotType) => digitals.some((digital) => digital.shotType === shotType));
}
