import type { Canvas } from '@napi-rs/canvas';

import type { FilmPlan } from '../../service/pictures/filmRecorder';
import { composePlain, getIntroMoment, getWalkMoment } from '../../service/pictures/studio/digitals';
import { addFigure } from '../../service/pictures/studio/figure';
import { createStage } from '../../service/pictures/studio/sets';
import { random } from '../../service/random';
import { aim, cast, type Compose, dress, paint } from './casting';
import { dance } from './dance';
import { photograph } from './photograph';

const RATE = 24;

interface Film {
  readonly width: number;
  readonly height: number;
  readonly seconds: number;
  readonly bitsPerSecond: number;
  /** The scene at a share of the film, which begins anew where it ends. */
  readonly compose: (share: number) => Compose;
}

const model = cast(random('digitals'), 'tan', 'woman', 'bun');

const FULL_TURN = Math.PI * 2;

/** Wide apart, so that a tall screen shows one of them wherever it cuts; on the start page it is the second. */
const DANCERS = [
  {
    place: [-2.5, 0, -0.6],
    steps: ['reach', 'armsUp', 'sway'],
    outfit: 'gown',
    color: '#f4ead8',
    tone: 'dark',
    style: 'slick',
    phase: 0.3,
  },
  {
    place: [-1.16, 0, 0.1],
    steps: ['armsUp', 'sway', 'reach'],
    outfit: 'gown',
    color: '#d0402c',
    tone: 'tan',
    style: 'bun',
    phase: 0,
  },
  {
    place: [0.05, 0, -0.5],
    steps: ['handToFace', 'reach', 'armsUp'],
    outfit: 'ball',
    color: '#2f6df0',
    tone: 'pale',
    style: 'bob',
    phase: 0.6,
  },
  {
    place: [1.25, 0, 0],
    steps: ['sway', 'armsUp', 'contrapposto'],
    outfit: 'gown',
    color: '#f2b93a',
    tone: 'dark',
    style: 'afro',
    phase: 0.15,
  },
  {
    place: [2.5, 0, -0.4],
    steps: ['contrapposto', 'reach', 'sway'],
    outfit: 'ball',
    color: '#d86ad0',
    tone: 'tan',
    style: 'fringe',
    phase: 0.5,
  },
] as const;

export const films: Readonly<Record<string, Film>> = {
  missionBgVideo: {
    width: 1280,
    height: 720,
    seconds: 8,
    bitsPerSecond: 440_000,
    compose: (share) => (mesh, r) => {
      const stage = createStage('gels', r, paint('#2a2f6a', '#ff5a6a', '#3a5af0'), 1);
      for (const { place, steps, outfit, color, tone, style, phase } of DANCERS) {
        const own = random('dancer', place[0]);
        addFigure(
          mesh,
          cast(own, tone, 'woman', style),
          dance(steps, share + phase),
          dress(outfit, 'satin', own, [color]),
          { place, turn: 0.55 * Math.sin((share + phase) * FULL_TURN), detail: 24 },
        );
      }
      const glide = 0.12 * Math.sin(share * FULL_TURN);
      return aim(mesh, stage, [glide * 0.4, 0.92, 0], [glide, 1.15, 7], 3.05, 4.4);
    },
  },
  digitalsIntroVideo: {
    width: 480,
    height: 640,
    seconds: 4,
    bitsPerSecond: 200_000,
    compose: (share) => (mesh, r) => composePlain(mesh, r, model, getIntroMoment(share)),
  },
  digitalsWalkVideo: {
    width: 480,
    height: 640,
    seconds: 4,
    bitsPerSecond: 200_000,
    compose: (share) => (mesh, r) => composePlain(mesh, r, model, getWalkMoment(share)),
  },
};

function drawFrame(name: string, share: number): Canvas {
  const { width, height, compose } = films[name]!;
  return photograph({ width, height, seed: name, grade: 'clean', compose: compose(share) });
}

export function planFilm(name: string): FilmPlan {
  const { width, height, seconds, bitsPerSecond } = films[name]!;
  const frames = Array.from({ length: RATE * seconds }, (_, frame) =>
    drawFrame(name, frame / (RATE * seconds)).toDataURL('image/jpeg', 92),
  );
  return { frames, width, height, rate: RATE, bitsPerSecond };
}
