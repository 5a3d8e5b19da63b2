import { getImageTone } from '@/platform/images';
import type { PickedFile } from '@/ui/media/pickedFile';

export type LogoFault = 'notPng' | 'backgroundNotTransparent' | 'foregroundTooDark';

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];

/** More than this is a box with a logo in it. */
const MAX_OPACITY = 0.96;

/** Less than this cannot be seen on a dark photo. */
const MIN_BRIGHTNESS = 0.25;

/** A logo lies on photos: light, on a transparent ground. Undefined for a file that does. */
export async function validateLogoImage({ blob, data }: PickedFile): Promise<LogoFault | undefined> {
  const head = new Uint8Array(await blob.slice(0, SIGNATURE.length).arrayBuffer());
  if (SIGNATURE.some((byte, index) => head[index] !== byte)) return 'notPng';
  const { opacity, brightness } = await getImageTone(data.uri);
  if (opacity > MAX_OPACITY) return 'backgroundNotTransparent';
  return brightness < MIN_BRIGHTNESS ? 'foregroundTooDark' : undefined;
}
