import type { PickedFile } from '@/ui/media/pickedFile';

export type LogoFault = 'notPng' | 'backgroundNotTransparent';

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
const COLOR_TYPE_AT = 25;
const COLOR_TYPES_WITH_ALPHA: readonly (number | undefined)[] = [4, 6];

/** Where else the transparency of a PNG file may be declared, before its pixels. */
const HEAD_LENGTH = 4096;

/** A logo lies on photos: it needs a transparent ground. Undefined for a file that has one. */
export async function validateLogoImage({ blob }: PickedFile): Promise<LogoFault | undefined> {
  const head = new Uint8Array(await blob.slice(0, HEAD_LENGTH).arrayBuffer());
  if (SIGNATURE.some((byte, index) => head[index] !== byte)) return 'notPng';
  if (COLOR_TYPES_WITH_ALPHA.includes(head[COLOR_TYPE_AT])) return undefined;
  return String.fromCharCode(...head).includes('tRNS') ? undefined : 'backgroundNotTransparent';
}
