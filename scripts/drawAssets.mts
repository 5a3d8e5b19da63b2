// Draws the pictures, films and animations that ship with the app: npx tsx scripts/drawAssets.mts [name …]
import { mkdir, writeFile } from 'node:fs/promises';

import type { Canvas } from '@napi-rs/canvas';

import { openFilmRecorder } from '../service/pictures/filmRecorder';
import { banners } from './artwork/banners';
import type { Compose } from './artwork/casting';
import { confetti } from './artwork/confetti';
import { digitals } from './artwork/digitals';
import { films, planFilm } from './artwork/films';
import { marks } from './artwork/marks';
import { panels } from './artwork/panels';
import { photograph } from './artwork/photograph';
import { scenes } from './artwork/scenes';
import { titleCards } from './artwork/titleCards';
import { zip } from './artwork/zip';

const QUALITY = 78;
const FULL_SCREEN = { width: 900, height: 1800 };
const SIZES: Readonly<Record<string, { readonly width: number; readonly height: number }>> = {
  aboutFashionShoot: { width: 1170, height: 780 },
  missionArt: { width: 862, height: 1062 },
  missionCommunity: { width: 862, height: 1062 },
};

const chosen = new Set(process.argv.slice(2));
const isWanted = (name: string) => chosen.size === 0 || chosen.has(name);

async function save(folder: string, file: string, content: string | Uint8Array) {
  await mkdir(`assets/${folder}`, { recursive: true });
  await writeFile(`assets/${folder}/${file}`, content);
  console.log(`${file}: ${Math.ceil(content.length / 1000)} KB`);
}

const takePhoto = (name: string, compose: Compose) =>
  photograph({ ...(SIZES[name] ?? FULL_SCREEN), seed: name, compose });

const pictures: Record<string, () => Canvas> = { ...marks, ...panels, ...banners, ...digitals };
for (const [name, compose] of Object.entries({ ...titleCards, ...scenes })) {
  pictures[name] = () => takePhoto(name, compose);
}

/* oxlint-disable no-await-in-loop -- one after the other: each needs all the memory it can get */
for (const [name, draw] of Object.entries(pictures)) {
  if (isWanted(name)) await save('pictures', `${name}.webp`, draw().toBuffer('image/webp', QUALITY));
}

for (const [name, create] of Object.entries(confetti)) {
  if (isWanted(name)) await save('animations', `${name}.json`, JSON.stringify(create()));
}
if (isWanted('confettiLottie')) {
  const id = 'confetti';
  const archive = zip({
    'manifest.json': JSON.stringify({ version: '1.0', animations: [{ id }] }),
    [`animations/${id}.json`]: JSON.stringify(confetti.confettiLottieJson()),
  });
  await save('animations', 'confettiLottie.lottie', archive);
}

const wantedFilms = Object.keys(films).filter(isWanted);
if (wantedFilms.length > 0) {
  const recorder = await openFilmRecorder();
  for (const name of wantedFilms) {
    await save('films', `${name}.mp4`, await recorder.record(planFilm(name)));
  }
  await recorder.close();
}
