import { createBokeh, createStudio, getPool, put } from './backdrops';
import { bell, clamp, readColor, scale, smooth } from './maths';
import { murk, ripple } from './noise';
import type { SetPlanner } from './sets';

/** 1 within a pane of glass, 0 on the bars at its sides. */
const getPane = (at: number) => smooth(0, 0.09, 0.46 - Math.abs(at - Math.floor(at) - 0.5));

/** Rooms with walls, and darkness with lights in it. */
export const STUDIO_SETS = {
  seamless: ({ wall }, side) => ({
    lamps: {},
    backdrop: createStudio(1.8, (x, height, lit, out) => {
      const light = 0.16 + 1.25 * getPool(x, height, side * 0.6, 1.5, 2.4);
      put(out, wall, light * (0.42 + 0.58 * lit) * (1 - 0.16 * bell(height - 0.05, 0.35)));
    }),
  }),

  flash: ({ wall }) => ({
    lamps: {
      from: [0.3, 0.35, 1],
      soft: 1,
      key: [2.3, 2.25, 2.2],
      rim: [0.05, 0.05, 0.05],
      above: [0.26, 0.26, 0.28],
    },
    backdrop: createStudio(0.55, (x, height, lit, out) =>
      put(out, wall, (0.35 + 0.85 * getPool(x, height, 0, 1.2, 2.6)) * (0.25 + 0.75 * lit)),
    ),
  }),

  highKey: ({ wall }) => ({
    lamps: {
      soft: 7,
      key: [1.6, 1.6, 1.6],
      above: [0.7, 0.71, 0.75],
      below: [0.4, 0.39, 0.37],
      rim: [0.9, 0.9, 0.95],
    },
    backdrop: createStudio(2.6, (_x, height, lit, out) =>
      put(out, wall, 1.1 * (0.7 + 0.3 * lit), [1, 0.98, 0.96], clamp(0.7 + height * 0.08)),
    ),
  }),

  spotlight: ({ wall }, side) => ({
    lamps: {
      from: [0.45, 0.4, 1],
      soft: 1,
      key: [2.5, 2.35, 2.1],
      above: [0.07, 0.07, 0.09],
      below: [0.05, 0.04, 0.04],
      rim: [0.2, 0.2, 0.25],
    },
    backdrop: createStudio(0.9, (x, height, lit, out) => {
      const spot = smooth(1.02, 0.9, Math.hypot(x + side * 0.2, height - 1.25));
      put(out, wall, 0.06 + 1.3 * spot * (0.06 + 0.94 * lit));
    }),
  }),

  window: ({ wall, warm }, side) => ({
    lamps: {
      from: [1, 0.45, 0.35],
      soft: 4,
      key: [2.4, 2.1, 1.7],
      above: [0.16, 0.18, 0.23],
      below: [0.1, 0.09, 0.08],
      rim: [0.15, 0.17, 0.22],
    },
    backdrop: createStudio(1.1, (x, height, lit, out) => {
      const u = x * side * 1.3 + height * 0.35 - 0.1;
      const v = height * 0.95 - x * side * 0.32 - 0.27;
      const pane = getPane(u) * getPane(v) * smooth(1.1, 0.95, Math.abs(u)) * smooth(2, 1.9, v);
      put(out, wall, 0.14 + 0.08 * ripple(x, height) + pane * 1.15 * (0.15 + 0.85 * lit), warm, pane * 0.3);
    }),
  }),

  blinds: ({ wall, warm }, side) => ({
    lamps: {
      from: [0.9, 0.5, 0.6],
      soft: 2,
      key: [2.3, 1.9, 1.45],
      above: [0.09, 0.09, 0.12],
      below: [0.07, 0.05, 0.05],
      rim: [0.2, 0.2, 0.3],
    },
    backdrop: createStudio(0.8, (x, height, lit, out) => {
      const slats = smooth(-0.25, 0.3, Math.sin(height * 26 + x * side * 9));
      const frame = smooth(2.6, 1.2, Math.abs(x - side * 0.3) + Math.abs(height - 1.3));
      put(out, wall, 0.08 + 1.1 * slats * frame * (0.1 + 0.9 * lit), warm, 0.35);
    }),
  }),

  painted: ({ wall, cool }, side, r) => {
    const at = r.between(0, 90);
    return {
      lamps: { from: [0.9, 0.6, 0.6], soft: 5, above: [0.2, 0.2, 0.22] },
      backdrop: createStudio(1.6, (x, height, lit, out) => {
        const brush = murk(x * 1.1 + at, height * 1.4) + 0.5 * murk(x * 4 + height * 2, height * 3 + at);
        const light = 0.12 + 0.75 * getPool(x, height, side * 0.5, 1.6, 1.5);
        put(out, wall, light * (1 + 0.42 * brush) * (0.5 + 0.5 * lit), cool, clamp(0.3 + brush * 0.5));
      }),
    };
  },

  curtain: ({ wall, cool }, side) => ({
    lamps: { from: [0.9, 0.5, 0.7] },
    backdrop: createStudio(1, (x, height, lit, out) => {
      if (height < 0) {
        put(out, cool, 0.12 + 0.2 * lit);
        return;
      }
      const wave = x * 7 + ripple(x * 1.5, height * 0.4) * 2.5 + ripple(x * 4, height * 0.3);
      const fold = Math.max(0, Math.cos(wave) * side * 0.5 + 0.5 + 0.2 * Math.sin(wave * 2.3 + height * 0.6));
      const light = 0.07 + 0.85 * fold ** 1.6 * getPool(x, height, side * 0.5, 1.4, 2);
      put(out, wall, light * (0.35 + 0.65 * lit));
    }),
  }),

  gels: ({ warm, cool }, side) => ({
    lamps: {
      key: scale(warm, 2.8),
      from: [1, 0.4, 0.5],
      rim: scale(cool, 3.2),
      back: [-1, 0.2, 0.1],
      above: scale(cool, 0.3),
      below: scale(warm, 0.12),
    },
    backdrop: createStudio(1.4, (x, height, lit, out) => {
      const light = 0.1 + 0.7 * getPool(x, height, 0, 1.3, 2);
      put(out, warm, light * (0.4 + 0.6 * lit), cool, smooth(1.3, -1.3, x * side));
    }),
  }),

  blocks: ({ wall, accent }, _side, r) => {
    const split = r.between(0.8, 1.25);
    const lean = r.pick([0, 0, 0.5, -0.4]);
    return {
      lamps: { soft: 1, from: [0.8, 0.9, 0.8], key: [2.2, 2.1, 1.9] },
      backdrop: createStudio(0.9, (x, height, lit, out) => {
        const share = height < 0 ? 0.35 : smooth(-0.012, 0.012, split + x * lean - height);
        put(out, wall, (height < 0 ? 0.8 : 0.95) * (0.3 + 0.7 * lit), accent, share);
      }),
    };
  },

  doorway: ({ wall, warm }) => ({
    lamps: {
      key: [0.35, 0.33, 0.32],
      rim: scale(warm, 2.8),
      back: [-0.35, 0.5, -1],
      above: [0.05, 0.05, 0.07],
      below: [0.03, 0.03, 0.03],
    },
    backdrop: createStudio(2.6, (x, height, _lit, out) => {
      const arch = height - 2.1 - Math.sqrt(Math.max(0, 0.74 - x * x));
      const open = height > 0 ? smooth(0.88, 0.84, Math.abs(x)) * smooth(0.04, -0.04, arch) : 0;
      const spill =
        height < 0 ? 0.8 * smooth(1.9, 0.5, Math.abs(x) + height * 0.08) * (1 + height * 0.16) : 0;
      put(out, wall, 0.025 + spill * 0.5 + open * 1.5, warm, clamp(open + spill));
    }),
  }),

  neon: ({ warm, cool }, side, r) => {
    const high = r.between(1.5, 1.9);
    const isRing = r.chance(0.5);
    const shine = (distance: number) =>
      0.014 / (distance * distance + 0.035) + smooth(0.035, 0.015, distance) * 4;
    return {
      lamps: {
        key: scale(warm, 2),
        from: [0.9, 0.5, 0.6],
        rim: scale(cool, 4),
        back: [-1, 0.3, -0.2],
        above: [0.05, 0.04, 0.1],
        below: [0.05, 0.03, 0.07],
      },
      backdrop: createStudio(1.2, (x, height, _lit, out) => {
        const one = isRing ? Math.abs(Math.hypot(x, height - 1.35) - 0.95) : Math.abs(x - side * 0.85);
        const two = isRing ? Math.abs(height + 0.4) + 0.5 : Math.abs(height - high + x * 0.2);
        const damp = height < 0 ? 0.45 : 1;
        const core = smooth(0.02, 0, one);
        const first = shine(one);
        const second = shine(two) * 0.8;
        out[0] = 0.006 + (warm[0] * first + cool[0] * second + core) * damp;
        out[1] = 0.006 + (warm[1] * first + cool[1] * second + core) * damp;
        out[2] = 0.006 + (warm[2] * first + cool[2] * second + core) * damp;
      }),
    };
  },

  night: ({ warm, cool }, _side, r) => ({
    lamps: {
      key: [1.7, 1.4, 1.1],
      from: [0.5, 0.3, 1],
      rim: scale(cool, 3),
      above: [0.05, 0.06, 0.1],
      below: [0.07, 0.05, 0.05],
    },
    backdrop: createBokeh(r, 26, [warm, warm, cool, [1, 0.85, 0.6]], 0.7, (_x, y, out) =>
      put(out, cool, 0.03 + 0.03 * smooth(0.9, -0.4, y)),
    ),
  }),

  garden: ({ accent }, _side, r) => ({
    lamps: {
      key: [2, 1.9, 1.5],
      soft: 6,
      above: [0.34, 0.42, 0.32],
      below: [0.12, 0.16, 0.08],
      rim: [1.3, 1.25, 0.9],
      back: [-0.6, 0.8, -1],
    },
    backdrop: createBokeh(
      r,
      34,
      [readColor('#c9d68a'), readColor('#8fae5a'), readColor('#f4e9b8'), accent],
      0.4,
      (x, y, out) => {
        const leaves = 1.2 + murk(x * 2, y * 2.4) * 0.9 + y * 0.5;
        const sun = smooth(-0.2, 1.3, y + 0.6 * ripple(x * 1.5, y * 1.5)) * 0.5;
        put(out, [0.05, 0.1, 0.045], leaves, [0.4, 0.5, 0.2], sun);
      },
    ),
  }),
} satisfies Record<string, SetPlanner>;
