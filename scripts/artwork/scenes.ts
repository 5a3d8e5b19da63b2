import { addFigure } from '../../service/pictures/studio/figure';
import { METAL } from '../../service/pictures/studio/materials';
import type { Triple } from '../../service/pictures/studio/maths';
import type { Mesh } from '../../service/pictures/studio/mesh';
import { type PoseName, POSES } from '../../service/pictures/studio/poses';
import { createStage } from '../../service/pictures/studio/sets';
import type { Outfit, OutfitName } from '../../service/pictures/studio/wardrobe';
import type { Random } from '../../service/random';
import { aim, cast, type Compose, dress, frameTall, paint, pose } from './casting';
import { getCover, getPhoto } from './covers';
import { addFramedPrint } from './framedPrint';
import { addCamera, addSoftLight } from './gear';

const STYLES = ['afro', 'bob', 'crop', 'bun', 'curls', 'long', 'quiff', 'slick', 'fringe'] as const;
const TONES = ['dark', 'tan', 'pale'] as const;

interface Guest {
  readonly at: readonly [number, number];
  readonly color: string;
  readonly outfit: OutfitName;
  readonly stance: PoseName;
  readonly turn: number;
}

function addGuests(mesh: Mesh, r: Random, guests: readonly Guest[], detail: number) {
  guests.forEach(({ at: [x, z], color, outfit, stance, turn }, index) => {
    const kind = outfit === 'pleats' || outfit === 'gown' || index % 2 ? 'woman' : 'man';
    const who = cast(r, TONES[index % 3]!, kind, STYLES[index % STYLES.length]!);
    addFigure(mesh, who, POSES[stance], dress(outfit, 'wool', r, [color]), {
      place: [x, 0, z],
      turn,
      detail,
    });
  });
}

const NETWORK: readonly Guest[] = [
  { at: [-0.75, -2.2], color: '#f0e8da', outfit: 'knit', stance: 'still', turn: 0.9 },
  { at: [0.1, -2], color: '#e0552f', outfit: 'coat', stance: 'handsOnHips', turn: 0.2 },
  { at: [0.95, -2.3], color: '#f2b93a', outfit: 'suit', stance: 'stride', turn: -0.6 },
  { at: [-0.35, -1.15], color: '#f0e8da', outfit: 'pleats', stance: 'contrapposto', turn: 0.7 },
  { at: [0.55, -1.05], color: '#e79aa2', outfit: 'suit', stance: 'armsFolded', turn: -0.7 },
  { at: [-0.85, -0.25], color: '#2f8a6a', outfit: 'coat', stance: 'stride', turn: 0.8 },
  { at: [0.05, -0.1], color: '#c2331f', outfit: 'knit', stance: 'reach', turn: 2.9 },
  { at: [0.9, 0.05], color: '#8a5ad0', outfit: 'pleats', stance: 'contrapposto', turn: -0.9 },
  { at: [0.3, 0.95], color: '#f0e8da', outfit: 'coat', stance: 'still', turn: -0.3 },
];

const CIRCLE = ['#f2b93a', '#e9e0d0', '#c2331f', '#2f6d8a', '#e79aa2', '#1f5a4a', '#8a5ad0', '#e0752f'].map(
  (color, index): Guest => {
    const angle = (index / 8) * Math.PI * 2 + 0.2;
    return {
      at: [Math.sin(angle) * 1.12, Math.cos(angle) * 1.12],
      color,
      outfit: (['knit', 'pleats', 'coat', 'suit'] as const)[index % 4]!,
      stance: 'still',
      turn: angle + Math.PI,
    };
  },
);

/** For people seen from behind, whose collars would show the shirt. */
const closeNeck = (outfit: Outfit): Outfit => ({ ...outfit, shirt: outfit.cloth });

/** Everything else that is photographed in the studio. */
export const scenes: Readonly<Record<string, Compose>> = {
  titleCardBuildNetwork(mesh, r) {
    const stage = createStage('seamless', r, paint('#3a4fd0', '#ffd0a0', '#6a70f0'), 1);
    addGuests(mesh, r, NETWORK, 15);
    return aim(mesh, stage, [0.08, 0.2, -0.35], [0.7, 6.6, 5.2], 2.95, 3);
  },

  businessUpsellTitle(mesh, r) {
    const stage = createStage('painted', r, paint('#3a3f46', '#ffe0b8', '#55606c'), 1);
    for (let index = 0; index < 9; index++) {
      const column = (index % 3) - 1;
      const row = Math.floor(index / 3);
      addFramedPrint(mesh, [column * 0.6, 2.32 - row * 0.76, -1.2], [0.52, 0.676], getCover(index));
    }
    const who = cast(r, 'dark', 'woman', 'bun');
    const outfit = closeNeck(dress('coat', 'wool', r, ['#d8b25a']));
    const { head } = addFigure(mesh, who, POSES.contrapposto, outfit, {
      turn: 2.75,
      detail: 40,
      look: [0.35, 0.12, 0],
    });
    return frameTall(mesh, stage, head, { lens: 1.3, at: 0.36, rise: -0.1 });
  },

  aboutFashionShoot(mesh, r) {
    const stage = createStage('seamless', r, paint('#d8573a', '#ffd8b0', '#8aa0c0'), 1);
    const model = cast(r, 'dark', 'woman', 'slick');
    const gown = { ...dress('ball', 'satin', r, ['#f4ead8']), earrings: METAL };
    addFigure(mesh, model, POSES.armsUp, gown, { place: [0.35, 0, -0.6], turn: -0.2, detail: 40 });
    const shooting = pose({
      hands: [
        [-0.08, 0.12, 0.24],
        [0.08, 0.1, 0.26],
      ],
      elbows: [
        [-1, -1, 0],
        [1, -1, 0],
      ],
    });
    const turn = 2.55;
    const at: Triple = [-0.85, 0, 0.75];
    const photographer = cast(r, 'tan', 'man', 'crop');
    const { head } = addFigure(mesh, photographer, shooting, dress('knit', 'wool', r, ['#22262e']), {
      place: at,
      turn,
      detail: 34,
      look: [0, 0, 0],
    });
    addCamera(mesh, [head[0] + Math.sin(turn) * 0.19, head[1] + 0.02, head[2] + Math.cos(turn) * 0.19], turn);
    addSoftLight(mesh, [-1.5, 2.2, -1.1], 0.4, 0.9);
    addSoftLight(mesh, [1.95, 1.9, -0.9], 0.34, -0.9);
    return aim(mesh, stage, [0.1, 1.22, 0], [0.3, 1.35, 6], 2.35, 2.4);
  },

  missionArt(mesh, r) {
    const stage = createStage('seamless', r, paint('#e6ded2', '#fff0d8', '#9ab0c0'), 1);
    addFramedPrint(mesh, [0, 1.62, -1.25], [1, 1.3], getPhoto(116, 470, 610), 0.07);
    addFigure(
      mesh,
      cast(r, 'dark', 'woman', 'afro'),
      POSES.still,
      closeNeck(dress('coat', 'wool', r, ['#c2331f'])),
      {
        place: [-0.32, 0, 0.1],
        turn: 2.9,
        look: [0.1, 0.12, 0.05],
        detail: 36,
      },
    );
    addFigure(
      mesh,
      cast(r, 'pale', 'man', 'crop'),
      POSES.contrapposto,
      closeNeck(dress('suit', 'wool', r, ['#1f3a5a'])),
      {
        place: [0.36, 0, 0.25],
        turn: -2.8,
        look: [-0.2, 0.1, 0],
        detail: 36,
      },
    );
    return aim(mesh, stage, [0, 1.28, 0], [0.1, 1.35, 6], 1.95, 2);
  },

  missionCommunity(mesh, r) {
    const stage = createStage('seamless', r, paint('#e0a32e', '#ffe0a0', '#c07a3a'), 1);
    addGuests(mesh, r, CIRCLE, 16);
    return aim(mesh, stage, [0.05, 0.6, -0.05], [0.2, 8, 2.6], 3.75, 2.6);
  },
};
