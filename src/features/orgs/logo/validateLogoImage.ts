import { getImageTone } from '@/platform/images';
import type { PickedFile } from '@/ui/media/pickedFile';

type LogoFault = 'notPng' | 'backgroundNotTransparent' | 'foregroundTooDark';

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
/** A file begins with its signature and its size. */
const HEAD_LENGTH = 24;

/** A phone may not have the memory for more. */
const MAX_PIXELS = 25_000_000;

/** More than this is a box with a logo in it. */
const MAX_OPACITY = 0.95;

/** Less than this cannot be seen on a dark photo. */
const MIN_BRIGHTNESS = 0.5;

/** A logo lies on photos: light, on a transparent ground. Undefined for a file that does. */
export async function validateLogoImage({ blob, data }: PickedFile): Promise<LogoFault | undefined> {
  const head = new DataView(await blob.slice(0, HEAD_LENGTH).arrayBuffer());
  if (head.byteLength < HEAD_LENGTH || SIGNATURE.some((byte, index) => head.getUint8(index) !== byte))
    return 'notPng';
  if (head.getUint32(16) * head.getUint32(20) > MAX_PIXELS) throw new Error('Too large to look at');

  const tone = await getImageTone(data.uri).catch(() => null);
  if (!tone) return 'notPng';
  if (tone.opacity > MAX_OPACITY) return 'backgroundNotTransparent';
  return tone.brightness < MIN_BRIGHTNESS ? 'foregroundTooDark' : undefined;
}
