// Makes the short films of models: npx tsx service/pictures/makeFilms.ts
// The frames are ours; the browser of the tests turns them into a film.
import { mkdir, writeFile } from 'node:fs/promises';

import { Db } from '../db';
import { digitals } from '../profile/digitals';
import { type Member, members } from '../profile/members';
import { random } from '../random';
import { expose } from './studio/camera';
import { develop } from './studio/develop';
import { composePlain, getIntroMoment, getWalkMoment } from './studio/digitals';
import { FILMS_FOLDER, getFilmPath } from './filmRoutes';
import { openFilmRecorder } from './filmRecorder';
import { getGrade } from './studio/grades';
import { Mesh } from './studio/mesh';
import { createPerson } from './studio/person';

const [WIDTH, HEIGHT] = [480, 640];
const RATE = 24;
const SECONDS = 4;
const FILMS = { intro_video: getIntroMoment, walk_video: getWalkMoment };

const mesh = new Mesh();

function drawFrames(getMoment: (share: number) => ReturnType<typeof getIntroMoment>, { id, look }: Member) {
  const who = createPerson(random('face', id), look ?? undefined);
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
const db = new Db();
for (const model of db.get(members).all) {
  for (const { shotType } of db.get(digitals).of(model.id)) {
    const getMoment = FILMS[shotType as keyof typeof FILMS];
    if (!getMoment) continue;
    const frames = drawFrames(getMoment, model);
    const film = await recorder.record({
      frames,
      width: WIDTH,
      height: HEIGHT,
      rate: RATE,
      bitsPerSecond: 200_000,
    });
    await writeFile(getFilmPath(model, shotType), film);
    console.log(shotType, model.profile.slug, film.length);
  }
}
await recorder.close();
