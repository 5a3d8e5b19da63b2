// Makes the short films of models: npx tsx service/pictures/makeFilms.ts
// The frames are ours; the browser of the tests turns them into a film.
import { mkdir, writeFile } from 'node:fs/promises';

import { random } from '../random';
import { expose } from './studio/camera';
import { develop } from './studio/develop';
import { composePlain, getIntroMoment, getWalkMoment } from './studio/digitals';
import { FILMS_FOLDER } from './filmRoutes';
import { openFilmRecorder } from './filmRecorder';
import { getGrade } from './studio/grades';
import { Mesh } from './studio/mesh';
import { createPerson } from './studio/person';

const [WIDTH, HEIGHT] = [480, 640];
const RATE = 24;
const SECONDS = 4;
const FILMS = { intro_video: getIntroMoment, walk_video: getWalkMoment };

const mesh = new Mesh();

function drawFrames(getMoment: (share: number) => ReturnType<typeof getIntroMoment>, masculine: boolean) {
  const who = createPerson(random('film', Number(masculine)), { tone: 'tan', masculine });
  return Array.from({ length: RATE * SECONDS }, (_, frame) => {
    mesh.reset();
    const r = random('film');
    const scene = composePlain(mesh, r, who, getMoment(frame / (RATE * SECONDS)));
    // Twice as large, so that edges stay calm while they move.
    const light = expose(scene, WIDTH * 2, HEIGHT * 2);
    const picture = develop(light, WIDTH * 2, HEIGHT * 2, { ...getGrade('clean'), grain: 0 }, r);
    return picture.toDataURL('image/jpeg', 90);
  });
}

await mkdir(FILMS_FOLDER, { recursive: true });
const recorder = await openFilmRecorder();
for (const [shotType, getMoment] of Object.entries(FILMS)) {
  for (const masculine of [false, true]) {
    const frames = drawFrames(getMoment, masculine);
    const film = await recorder.record({
      frames,
      width: WIDTH,
      height: HEIGHT,
      rate: RATE,
      bitsPerSecond: 200_000,
    });
    const name = `${shotType}-${masculine ? 'man' : 'woman'}.mp4`;
    await writeFile(FILMS_FOLDER + name, film);
    console.log(name, film.length);
  }
}
await recorder.close();
