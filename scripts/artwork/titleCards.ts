import { addFigure } from '../../service/pictures/studio/figure';
import {
  createMaterial,
  createSkin,
  HAIRS,
  METAL,
  PEARL,
  SKINS,
} from '../../service/pictures/studio/materials';
import { readColor, type Triple } from '../../service/pictures/studio/maths';
import { POSES } from '../../service/pictures/studio/poses';
import { createStage } from '../../service/pictures/studio/sets';
import { CLOTHS } from '../../service/pictures/studio/cloths';
import { cast, type Compose, dress, dye, frameTall, paint, pose } from './casting';
import { addDrapedGown, addDressForm, addHangingGarment, addJewels, addRail } from './garments';
import { addBrush, addCamera, addHairDryer, addReachingArm, addSoftLight } from './gear';

const GARMENTS =
  '#c2331f #e9e0d0 #1f4a6a #d98f2c #5a2a4a #2f6d5a #e79aa2 #20202a #c8b48a #6a4a9a #c23f5a #e6dcc8 #28506a'.split(
    ' ',
  );

/** Full-screen portraits of the trades, each at work. */
export const titleCards: Readonly<Record<string, Compose>> = {
  profileTitlePhotographer(mesh, r) {
    const stage = createStage('painted', r, paint('#2f8f86', '#ffd0a0', '#3aa59a'), -1);
    const stance = pose({
      hands: [
        [-0.1, 0.13, 0.2],
        [0.06, 0.1, 0.25],
      ],
      elbows: [
        [-0.7, -1, 0],
        [0.7, -1, 0],
      ],
      look: [0, 0.02, 0],
    });
    const turn = -0.7;
    const who = cast(r, 'tan', 'man', 'curls');
    const { head } = addFigure(mesh, who, stance, dress('knit', 'wool', r, ['#191c26']), {
      turn,
      detail: 44,
    });
    const ahead = 0.17;
    const eye: Triple = [head[0] + Math.sin(turn) * ahead, head[1] + 0.03, head[2] + Math.cos(turn) * ahead];
    addCamera(mesh, eye, turn);
    addSoftLight(mesh, [0.5, 2.1, -0.9], 0.3, -0.5);
    return frameTall(mesh, stage, head, { lens: 0.86, across: -0.08 });
  },

  profileTitleModel(mesh, r) {
    const stage = createStage('flash', r, paint('#c23a26'), 1);
    const who = cast(r, 'dark', 'woman', 'slick');
    const outfit = { ...dress('ball', 'satin', r, ['#f4ead8']), earrings: METAL };
    const { head } = addFigure(mesh, who, POSES.sway, outfit, { turn: 0.2, detail: 44 });
    return frameTall(mesh, stage, head, { lens: 1.5, rise: -0.3 });
  },

  profileTitleMakeup(mesh, r) {
    const stage = createStage('seamless', r, paint('#e79aa2', '#ffd0c0'), 1);
    const who = cast(r, 'tan', 'woman', 'slick', { closed: true, makeup: 1 });
    const outfit = dress('gown', 'satin', r, ['#f5e6e4']);
    const { head } = addFigure(mesh, who, pose({ look: [-0.2, -0.14, 0] }), outfit, {
      turn: -0.45,
      detail: 50,
    });
    const tip: Triple = [head[0] + 0.04, head[1] - 0.02, head[2] + 0.135];
    addBrush(mesh, [tip[0] + 0.2, tip[1] - 0.07, tip[2] + 0.05], tip, readColor('#d8a080'));
    addReachingArm(mesh, {
      from: [head[0] + 0.75, head[1] - 0.45, head[2] + 0.1],
      to: [head[0] + 0.235, head[1] - 0.12, head[2] + 0.17],
      elbow: [0.4, -1, 0],
      sleeve: CLOTHS.cotton(dye('#20161c')),
      skin: createSkin(SKINS[5]!),
      side: 1,
    });
    return frameTall(mesh, stage, head, { lens: 0.54, at: 0.33, across: 0.075, distance: 3 });
  },

  profileTitleHair(mesh, r) {
    const stage = createStage('seamless', r, paint('#e0a32e', '#ffdf90'), -1);
    const who = cast(r, 'dark', 'woman', 'afro');
    const outfit = { ...dress('knit', 'wool', r, ['#1d3a5a']), earrings: METAL };
    const { head } = addFigure(mesh, who, pose({ look: [0.2, 0.05, 0] }), outfit, { turn: 0.9, detail: 50 });
    const at: Triple = [head[0] - 0.33, head[1] + 0.15, head[2] + 0.06];
    addHairDryer(mesh, at, 1.7, 0.3, createMaterial('#c2331f', { gloss: 0.8, polish: 34 }));
    addReachingArm(mesh, {
      from: [head[0] - 0.86, head[1] - 0.12, head[2] + 0.05],
      to: [at[0] - 0.085, at[1] - 0.1, at[2] + 0.02],
      elbow: [-1, -0.8, 0],
      sleeve: CLOTHS.cotton(dye('#e9e4da')),
      skin: createSkin(SKINS[2]!),
      side: -1,
    });
    return frameTall(mesh, stage, head, { lens: 0.86, at: 0.34, across: -0.19 });
  },

  profileTitleFashion(mesh, r) {
    const stage = createStage('window', r, paint('#d8cdbb', '#ffe4b8'), 1);
    const form: Triple = [-0.2, 0, 0.1];
    addDressForm(mesh, form, createMaterial('#cdbfa6', { wrap: 0.3 }));
    addDrapedGown(mesh, form, CLOTHS.satin(dye('#1f7a5c')));
    const pinning = pose({
      hands: [
        [-0.26, -0.12, 0.3],
        [0.05, -0.22, 0.34],
      ],
      elbows: [
        [-0.6, -1, 0],
        [1, -0.6, 0],
      ],
      look: [0.1, -0.16, 0.05],
    });
    const who = cast(r, 'dark', 'man', 'bald', { beard: 0.5 });
    const { head } = addFigure(mesh, who, pinning, dress('shirt', 'cotton', r, ['#e9e4da', '#17171c']), {
      place: [0.33, 0, -0.12],
      turn: -0.7,
      detail: 40,
    });
    return frameTall(mesh, stage, head, { lens: 1.2, across: -0.22 });
  },

  profileTitleWardrobe(mesh, r) {
    const stage = createStage('seamless', r, paint('#b9a5d0', '#ffd8e0'), 1);
    addRail(mesh, [0, 1.72, -0.35], 1.5);
    GARMENTS.forEach((color, index) => {
      const cloth = CLOTHS[(['wool', 'satin', 'cotton'] as const)[index % 3]!](dye(color));
      addHangingGarment(
        mesh,
        [-0.62 + index * 0.105, 1.72, -0.35],
        cloth,
        0.75 + 0.1 * ((index * 7) % 4),
        index,
      );
    });
    const who = cast(r, 'dark', 'woman', 'bun');
    const outfit = dress('knit', 'wool', r, ['#f0d24a']);
    const { head } = addFigure(mesh, who, POSES.reach, outfit, { turn: 2.4, detail: 40, look: [0.7, 0, 0] });
    return frameTall(mesh, stage, head, { lens: 1.4, across: 0.14 });
  },

  profileTitleJewelry(mesh, r) {
    const stage = createStage('painted', r, paint('#1d2b3a', '#ffdc9a', '#33506a'), 1);
    const who = cast(r, 'tan', 'woman', 'bun', { closed: true, makeup: 0.4, hair: HAIRS[0] });
    const stance = pose({ look: [0.25, 0.16, 0] });
    const turn = 0.95;
    const { head } = addFigure(mesh, who, stance, dress('gown', 'velvet', r, ['#101218']), {
      turn,
      detail: 50,
    });
    addJewels(mesh, stance, turn, PEARL, METAL);
    return frameTall(mesh, stage, head, { lens: 0.4, distance: 3 });
  },

  profileTitleFallbackWoman(mesh, r) {
    const stage = createStage('gels', r, paint('#2a2f6a', '#ff6a8a', '#3a5af0'), 1);
    const who = cast(r, 'tan', 'woman', 'fringe');
    const outfit = dress('column', 'satin', r, ['#f0e8f4']);
    const { head } = addFigure(mesh, who, POSES.handToFace, outfit, { turn: 0.3, detail: 50 });
    return frameTall(mesh, stage, head, { lens: 0.8 });
  },

  profileTitleFallbackMan(mesh, r) {
    const stage = createStage('blinds', r, paint('#6f9ab0', '#ffd0a0'), 1);
    const who = cast(r, 'dark', 'man', 'crop', { beard: 0.6 });
    const outfit = dress('knit', 'wool', r, ['#c2452a']);
    const { head } = addFigure(mesh, who, POSES.armsFolded, outfit, { turn: 0.35, detail: 50 });
    return frameTall(mesh, stage, head, { lens: 0.85 });
  },

  profileTitleBusiness(mesh, r) {
    const stage = createStage('arches', r, paint('#d9d3c8', '#ffe6c8', '#8fb0c6'), 1);
    addFigure(mesh, cast(r, 'dark', 'man', 'crop'), POSES.armsFolded, dress('suit', 'wool', r, ['#c8b08a']), {
      place: [-0.42, 0, -0.35],
      turn: 0.35,
    });
    addFigure(
      mesh,
      cast(r, 'pale', 'woman', 'bob'),
      POSES.contrapposto,
      dress('suit', 'wool', r, ['#b4322a']),
      {
        place: [0.44, 0, -0.3],
        turn: -0.4,
      },
    );
    const lead = cast(r, 'tan', 'woman', 'slick');
    const { head } = addFigure(mesh, lead, POSES.handsOnHips, dress('suit', 'wool', r, ['#1c2c54']), {
      place: [0, 0, 0.12],
      detail: 34,
    });
    return frameTall(mesh, stage, head, { lens: 1.25, rise: -0.35 });
  },
};
