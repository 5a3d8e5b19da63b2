/** What kinds of stored pictures the world has from the start. */
const KINDS = ['work', 'headshot', 'hero', 'logo', 'cover', 'digital'] as const;

export type PictureKind = (typeof KINDS)[number];

export interface PictureId {
  readonly kind: PictureKind;
  /** Names the picture among its kind: a print of the shoot list, or whose headshot, logo or cover it is. */
  readonly number: number;
  /** Tells apart several pictures of one number; for works only the files, which show the same print. */
  readonly copy: number;
}

const hex = (value: number, digits: number) => value.toString(16).padStart(digits, '0');

/** An id that says by itself what to draw. */
export function createPictureId(kind: PictureKind, number: number, copy = 0): string {
  return `${hex(number, 8)}-${hex(KINDS.indexOf(kind), 4)}-4000-8000-${hex(copy, 12)}`;
}

export function parsePictureId(uuid: string): PictureId | null {
  const parts = /^([0-9a-f]{8})-([0-9a-f]{4})-4000-8000-([0-9a-f]{12})$/.exec(uuid);
  const [number = 0, place = 0, copy = 0] = parts?.slice(1).map((part) => parseInt(part, 16)) ?? [];
  const kind = KINDS[place];
  return parts && kind ? { kind, number, copy } : null;
}
