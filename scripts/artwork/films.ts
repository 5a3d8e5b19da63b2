import type { Canvas } from '@napi-rs/canvas';

import type { FilmPlan } from '../../service/pictures/filmRecorder';
import { composePlain, getIntroMoment, getWalkMoment } from '../../service/pictures/studio/digitals';
import { addFigure } from '../../service/pictures/studio/figure';
import { POSES } from '../../service/pictures/studio/poses';
import { createStage } from '../../service/pictures/studio/sets';
import { random } from '../../service/random';
import { aim, cast, type Compose, dress, paint } from './casting';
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

/** Dancers on turntables, wide apart, so that a tall screen shows some of them wherever it cuts. */
const DANCERS = [
  {
    x: -2.05,
    stance: POSES.armsUp,
    outfit: 'ball',
    color: '#f4ead8',
    tone: 'dark',
    style: 'slick',
    phase: 0,
  },
  { x: -1.0, stance: POSES.sway, outfit: 'gown', color: '#d0402c', tone: 'tan', style: 'bun', phase: 1.9 },
  {
    x: 0,
    stance: POSES.contrapposto,
    outfit: 'ball',
    color: '#2f6df0',
    tone: 'pale',
    style: 'bob',
    phase: 3.4,
  },
  { x: 1.05, stance: POSES.reach, outfit: 'gown', color: '#f2b93a', tone: 'dark', style: 'afro', phase: 5 },
  {
    x: 2.1,
    stance: POSES.handToFace,
    outfit: 'ball',
    color: '#d86ad0',
    tone: 'tan',
    style: 'fringe',
    phase: 0.8,
  },
] as const;

export const films: Readonly<Record<string, Film>> = {
  missionBgVideo: {
    width: 960,
    height: 540,
    seconds: 8,
    bitsPerSecond: 340_000,
    compose: (share) => (mesh, r) => {
      const stage = createStage('gels', r, paint('#2a2f6a', '#ff5a6a', '#3a5af0'), 1);
      for (const { x, stance, outfit, color, tone, style, phase } of DANCERS) {
        const own = random('dancer', x);
        addFigure(mesh, cast(own, tone, 'woman', style), stance, dress(outfit, 'satin', own, [color]), {
          place: [x, 0, -0.2 * Math.cos(x * 3)],
          turn: phase + share * FULL_TURN,
          detail: 24,
        });
      }
      const glide = 0.25 * Math.sin(share * FULL_TURN);
      return aim(mesh, stage, [glide * 0.4, 1.12, 0], [glide, 1.2, 6], 2.1, 3);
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
