interface Kinds {
  readonly floats: Float32Array;
  readonly integers: Int32Array;
  readonly shorts: Int16Array;
  readonly bytes: Uint8ClampedArray;
}

const MAKERS = {
  floats: Float32Array,
  integers: Int32Array,
  shorts: Int16Array,
  bytes: Uint8ClampedArray,
} as const;

const kept = new Map<string, Kinds[keyof Kinds]>();

/** Room to work in, kept from picture to picture under its name. What the last picture left there still stands there. */
export function getScratch<Kind extends keyof Kinds>(name: string, length: number, kind: Kind): Kinds[Kind] {
  const known = kept.get(name);
  if (known && known.length >= length) return known as Kinds[Kind];
  const room = new MAKERS[kind](length);
  kept.set(name, room);
  return room as unknown as Kinds[Kind];
}
