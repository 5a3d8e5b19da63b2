import { random, type Random } from '../../service/random';

/** As wide as the view that plays it is made for; a phone shows the middle half. */
const [WIDTH, HEIGHT] = [1167, 656];
const RATE = 60;
const LENGTH = 210;

const COLORS = ['#0085ff', '#d14dff', '#4ae5f5', '#ffd34a', '#ff5a78', '#ffffff'].map((hex) =>
  [1, 3, 5].map((start) => round(parseInt(hex.slice(start, start + 2), 16) / 255, 2)),
);

/** Where a piece starts, how far it flies to the side, and how high it rises before it sinks. */
interface Flight {
  readonly from: readonly [number, number];
  readonly drift: number;
  readonly rise: number;
}

const fixed = (k: number | readonly number[]) => ({ a: 0, k });

const EASE = { fast: [0.1, 0.75, 0.4, 1], slow: [0.45, 0, 0.75, 0.8], even: [0.5, 0.5, 0.5, 0.5] } as const;

/** A value that moves through pairs of frame and value, each with the way to the next one. */
const moving = (steps: readonly (readonly [number, number | readonly number[], (keyof typeof EASE)?])[]) => ({
  a: 1,
  k: steps.map(([t, value, ease]) => {
    const s = typeof value === 'number' ? [value] : value;
    if (!ease) return { t, s };
    const [ox, oy, ix, iy] = EASE[ease];
    return { t, s, o: { x: ox, y: oy }, i: { x: ix, y: iy } };
  }),
});

function createPiece(r: Random, index: number, flight: Flight) {
  const start = r.whole(0, 10);
  const top = start + r.whole(34, 52);
  const end = LENGTH - r.whole(0, 40);
  const [x, y] = flight.from;
  const highest = Math.max(12, y - flight.rise);
  const lowest = Math.min(HEIGHT - 16, highest + r.between(220, 420));
  const flips = r.whole(2, 3);
  const width = r.between(20, 32);
  const isRound = r.chance(0.25);
  const turn = r.between(-420, 420);
  return {
    ty: 4,
    ind: index + 1,
    ip: start,
    op: end,
    st: 0,
    ks: {
      o: moving([
        [end - 34, 100, 'even'],
        [end, 0],
      ]),
      r: moving([
        [start, r.whole(0, 360), 'fast'],
        [end, round(turn)],
      ]),
      p: {
        s: true,
        x: moving([
          [start, round(x), 'fast'],
          [end, round(x + flight.drift)],
        ]),
        y: moving([
          [start, round(y), 'fast'],
          [top, round(highest), 'slow'],
          [end, round(lowest)],
        ]),
      },
      // Paper shows its edge whenever it turns over.
      s: moving(
        Array.from({ length: flips + 1 }, (_, flip) => {
          const frame = Math.round(start + ((end - start) * flip) / flips);
          return [frame, [100, flip % 2 ? -100 : 100], flip < flips ? 'even' : undefined] as const;
        }),
      ),
    },
    shapes: [
      isRound
        ? { ty: 'el', s: fixed([round(width * 0.8), round(width * 0.8)]), p: fixed([0, 0]) }
        : {
            ty: 'rc',
            s: fixed([round(width), round(width * r.between(0.45, 0.8))]),
            p: fixed([0, 0]),
            r: fixed(2),
          },
      { ty: 'fl', c: fixed([...COLORS[index % COLORS.length]!, 1]), o: fixed(100) },
    ],
  };
}

function createConfetti(name: string, count: number, launch: (r: Random, index: number) => Flight) {
  const r = random('confetti', name);
  const layers = Array.from({ length: count }, (_, index) => createPiece(r, index, launch(r, index)));
  return { v: '5.7.0', nm: name, fr: RATE, ip: 0, op: LENGTH, w: WIDTH, h: HEIGHT, layers };
}

export const confetti = {
  /** Two cannons fire from below, across each other. */
  confettiLottieJson: () =>
    createConfetti('cannons', 60, (r, index) => {
      const side = index % 2 ? 1 : -1;
      return {
        from: [WIDTH / 2 + side * 290, HEIGHT - 20],
        drift: -side * r.between(20, 560),
        rise: r.between(260, 620),
      };
    }),

  /** One burst in all directions. */
  confetti2Json: () =>
    createConfetti('burst', 54, (r) => {
      const angle = r.between(0, Math.PI * 2);
      const force = Math.sqrt(r.next());
      return {
        from: [WIDTH / 2, HEIGHT * 0.4],
        drift: Math.cos(angle) * force * 460,
        rise: 90 + Math.sin(angle) * force * 170,
      };
    }),
};

function round(value: number, places = 0): number {
  return Number(value.toFixed(places));
}
