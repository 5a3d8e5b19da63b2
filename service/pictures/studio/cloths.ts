import { createMaterial, darken, type Material, type SurfacePoint } from './materials';
import { scale, type Triple } from './maths';
import { ripple, speck } from './noise';

const crease = (depth: number, weave: number) => (point: SurfacePoint) => {
  point.nx += ripple(point.u * 12 + point.x * 7, point.v * 18) * depth;
  point.ny += ripple(point.u * 12 + 40, point.v * 18 + point.y * 6) * depth;
  darken(point, 1 + speck(point.u * 900, point.v * 900) * weave);
};

function stripe(point: SurfacePoint) {
  if (Math.sin(point.u * 150) <= 0.2) return;
  point.r = point.r * 0.2 + 0.42;
  point.g = point.g * 0.2 + 0.4;
  point.b = point.b * 0.2 + 0.37;
}

function check(point: SurfacePoint) {
  darken(point, (Math.sin(point.u * 75) > 0 ? 0.62 : 1) * (Math.sin(point.v * 52) > 0 ? 0.62 : 1));
}

function glitter(point: SurfacePoint) {
  point.nx += speck(point.u * 260, point.v * 220) * 0.8;
  point.ny += speck(point.u * 260 + 70, point.v * 220) * 0.8;
}

export const CLOTHS = {
  wool: (color) => createMaterial(color, { sheen: 0.9, texture: crease(0.1, 0.1) }),
  cotton: (color) => createMaterial(color, { wrap: 0.25, sheen: 0.2, texture: crease(0.2, 0.03) }),
  satin: (color) => createMaterial(color, { gloss: 0.35, polish: 14, wrap: 0.05, texture: crease(0.1, 0) }),
  leather: (color) =>
    createMaterial(scale(color, 0.45), { gloss: 0.4, polish: 26, wrap: 0, texture: crease(0.3, 0.04) }),
  velvet: (color) => createMaterial(color, { sheen: 2.6, wrap: 0, texture: crease(0.08, 0.05) }),
  stripe: (color) => createMaterial(color, { sheen: 0.3, texture: stripe }),
  check: (color) => createMaterial(color, { sheen: 0.4, texture: check }),
  sequin: (color) => createMaterial(color, { gloss: 0.5, polish: 12, texture: glitter }),
} satisfies Record<string, (color: Triple) => Material>;
