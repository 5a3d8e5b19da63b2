import type { Canvas } from '@napi-rs/canvas';

import { createMaterial, type Material } from '../../service/pictures/studio/materials';
import type { Triple } from '../../service/pictures/studio/maths';
import type { Mesh } from '../../service/pictures/studio/mesh';

const FRAME = createMaterial('#17171a', { gloss: 0.35, polish: 24 });

/** A picture as a surface: printed paper, a screen, a poster. */
function createPrint(picture: Canvas, gloss = 0.12): Material {
  const { width, height } = picture;
  const { data } = picture.getContext('2d').getImageData(0, 0, width, height);
  const light = Float32Array.from({ length: 256 }, (_, value) => (value / 255) ** 2.2);
  return createMaterial([1, 1, 1], {
    gloss,
    polish: 12,
    wrap: 0.2,
    texture(point) {
      const x = Math.min(width - 1, Math.max(0, Math.floor(point.u * width)));
      const y = Math.min(height - 1, Math.max(0, Math.floor(point.v * height)));
      const i = (y * width + x) * 4;
      point.r = light[data[i]!]!;
      point.g = light[data[i + 1]!]!;
      point.b = light[data[i + 2]!]!;
    },
  });
}

/** A picture on a wall behind a thin black frame; `at` is its middle, `mount` the white card around it. */
export function addFramedPrint(
  mesh: Mesh,
  [x, y, z]: Triple,
  [width, height]: readonly [number, number],
  picture: Canvas,
  mount = 0,
) {
  const wide = width + mount * 2;
  const high = height + mount * 2;
  mesh.box([x, y - high / 2 - 0.014, z - 0.03], [wide + 0.028, high + 0.028, 0.04], FRAME);
  const hang = (across: number, down: number, ahead: number, material: Material) =>
    mesh.sheet(
      8,
      8,
      (u, v, out) => {
        out[0] = x + (u - 0.5) * across;
        out[1] = y + (0.5 - v) * down;
        out[2] = z + ahead;
      },
      material,
    );
  if (mount) hang(wide, high, -0.006, createMaterial('#f2efe8'));
  hang(width, height, -0.002, createPrint(picture));
}
