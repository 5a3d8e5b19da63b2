interface EncodedFrame {
  readonly bytes: Uint8Array;
  /** Needs no frame before it. */
  readonly isKey: boolean;
}

interface Film {
  readonly frames: readonly EncodedFrame[];
  readonly width: number;
  readonly height: number;
  /** Frames a second. */
  readonly rate: number;
}

type Part = Buffer | readonly number[];

const toBuffer = (part: Part) => (Buffer.isBuffer(part) ? part : Buffer.from(part));

/** Numbers of four bytes each. */
function longs(...values: readonly number[]): Buffer {
  const buffer = Buffer.alloc(values.length * 4);
  values.forEach((value, index) => buffer.writeUInt32BE(value, index * 4));
  return buffer;
}

function box(type: string, ...parts: readonly Part[]): Buffer {
  const content = Buffer.concat(parts.map(toBuffer));
  return Buffer.concat([longs(content.length + 8), Buffer.from(type), content]);
}

const shorts = (...values: readonly number[]) => values.flatMap((value) => [value >> 8, value & 255]);
const zeros = (count: number) => Buffer.alloc(count);
const UPRIGHT = longs(0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000);

/** Puts VP9 frames into a film file, with its table of contents first, so that it plays while it loads. */
export function createMp4({ frames, width, height, rate }: Film): Buffer {
  const count = frames.length;
  const keys = frames.flatMap(({ isKey }, index) => (isKey ? [index + 1] : []));

  // Profile 0, level 3, 8 bits a colour, colours as in high-definition television.
  const codec = box('vpcC', [1, 0, 0, 0, 0, 31, 0x82, 1, 1, 1, 0, 0]);
  const look = [...shorts(width, height), ...longs(0x480000, 0x480000, 0), ...shorts(1)];
  const entry = box('vp09', zeros(6), shorts(1), zeros(16), look, zeros(32), [0, 24, 255, 255], codec);

  const describe = (offset: number) => {
    const samples = box(
      'stbl',
      box('stsd', longs(0, 1), entry),
      box('stts', longs(0, 1, count, 1)),
      box('stss', longs(0, keys.length, ...keys)),
      box('stsc', longs(0, 1, 1, count, 1)),
      box('stsz', longs(0, 0, count, ...frames.map(({ bytes }) => bytes.length))),
      box('stco', longs(0, 1, offset)),
    );
    const here = box('dinf', box('dref', longs(0, 1), box('url ', longs(1))));
    const media = box(
      'mdia',
      box('mdhd', longs(0, 0, 0, rate, count), [0x55, 0xc4, 0, 0]),
      box('hdlr', longs(0, 0), Buffer.from('vide'), zeros(13)),
      box('minf', box('vmhd', longs(1, 0, 0)), here, samples),
    );
    const size = longs(width * 0x10000, height * 0x10000);
    const track = box('trak', box('tkhd', longs(3, 0, 0, 1, 0, count), zeros(16), UPRIGHT, size), media);
    const head = box(
      'mvhd',
      longs(0, 0, 0, rate, count, 0x10000),
      [1, 0],
      zeros(10),
      UPRIGHT,
      zeros(24),
      longs(2),
    );
    return box('moov', head, track);
  };

  const type = box('ftyp', Buffer.from('isom'), longs(512), Buffer.from('isomiso2mp41'));
  const start = type.length + describe(0).length + 8;
  return Buffer.concat([
    type,
    describe(start),
    box('mdat', ...frames.map(({ bytes }) => Buffer.from(bytes))),
  ]);
}
