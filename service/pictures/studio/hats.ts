import { createMaterial } from './materials';
import { mix, type Triple } from './maths';
import type { Mesh } from './mesh';
import { HEAD_HEIGHT } from './person';
import type { Hat } from './wardrobe';

const createFelt = (color: Triple) => createMaterial(color, { sheen: 0.8, wrap: 0.1 });

/** Puts a hat on a head that stands in the middle of the world. */
export function addHat(mesh: Mesh, hat: Hat) {
  if (hat.kind === 'wide') addBrimmedHat(mesh, hat, { radius: 1.05, drop: 0.16, height: 0.36, crown: 0.34 });
  else if (hat.kind === 'disc')
    addBrimmedHat(mesh, hat, { radius: 1.3, drop: 0.1, height: 0.3, crown: 0.35 });
  else addBeret(mesh, hat);
}

function addBeret(mesh: Mesh, { color }: Hat) {
  const size = HEAD_HEIGHT;
  mesh.ball([0.08 * size, 0.4 * size, -0.05 * size], 0.5 * size, createFelt(color), {
    squash: 0.34,
    bump: (a, b) => 0.03 * Math.sin(a * 4) * Math.sin(b),
  });
}

interface Brim {
  readonly radius: number;
  readonly drop: number;
  readonly height: number;
  readonly crown: number;
}

function addBrimmedHat(mesh: Mesh, { color, band }: Hat, { radius, drop, height, crown }: Brim) {
  const felt = createFelt(color);
  const size = HEAD_HEIGHT;
  mesh.sheet(
    40,
    5,
    (u, v, out) => {
      const a = u * Math.PI * 2;
      const r = mix(0.36, radius, v);
      const wave = drop * v * v * (0.7 + 0.5 * Math.cos(a * 2 + 0.6)) + 0.03 * v * Math.sin(a * 3);
      out[0] = Math.cos(a) * r * size;
      out[1] = (0.24 - wave) * size;
      out[2] = (Math.sin(a) * r * 1.08 - 0.02) * size;
    },
    felt,
    { wrap: true, open: true },
  );

  const inHeads = (profile: readonly (readonly [number, number])[]) =>
    profile.map(([r, h]) => [r * size, h * size] as const);
  const bowl = inHeads([
    [0.001, height + 0.03],
    [crown * 0.8, height],
    [crown, height * 0.8],
    [0.4, 0.1],
    [0.39, 0],
  ]);
  mesh.turned([0, 0.2 * size, -0.02 * size], bowl, felt);
  const ribbon = inHeads([
    [0.408, 0.1],
    [0.412, 0.01],
  ]);
  mesh.turned([0, 0.24 * size, -0.02 * size], ribbon, createFelt(band));
}
