import { calls } from '../calls/calls';
import type { Db } from '../db';
import type { Size } from '../pictures/size';
import { createUploadedWork } from '../work/createUploadedWork';
import { type StoredWork, works } from '../work/works';
import { members } from './members';

const HERO_SIZE = { width: 2100, height: 900 };

/** The works that keep the pictures at the top of profiles, by the ids under which these pictures show. */
const heroWorks = (_db: Db) => new Map<string, StoredWork>();

/** A work that nobody's portfolio shows, and that only the owner's people may change. */
export function addHeroWork(db: Db, uuid: string, ownerId: number, { width, height }: Size): StoredWork {
  const id = db.get(works).nextId;
  const work = db.get(works).add({
    ...createUploadedWork(id, { uuid, extension: 'jpg', width, height }, ownerId),
    editRights: [{ id, profileId: ownerId, overrideCredits: false, contentType: null, contentTypeId: null }],
  });
  showHeroAs(db, uuid, work);
  return work;
}

/** A part of the picture shows under an id of its own. */
export const showHeroAs = (db: Db, uuid: string, work: StoredWork) => db.get(heroWorks).set(uuid, work);

/** The work behind a picture. Those that the world had from the start get theirs when somebody asks for it. */
export function findHeroWork(db: Db, uuid: string): StoredWork | null {
  const work = db.get(heroWorks).get(uuid) ?? db.get(works).all.find((one) => one.uuid === uuid);
  if (work) return work;
  const call = db.get(calls).all.find(({ heroUuid }) => heroUuid === uuid);
  const ownerId = db.get(members).all.find(({ profile }) => profile.heroUuid === uuid)?.id ?? call?.ownerId;
  if (ownerId === undefined) return null;
  const added = addHeroWork(db, uuid, ownerId, HERO_SIZE);
  added.hasSensitiveContent = call?.heroHasSensitiveContent ?? false;
  return added;
}

/** Whether a picture is marked; undefined where nobody has asked for its work, and so could have marked it. */
export const isHeroSensitive = (db: Db, uuid: string | null): boolean | undefined =>
  db.get(heroWorks).get(uuid ?? '')?.hasSensitiveContent;
