import { type Db, HISTORY_DAYS } from '../db';
import { GLOBAL_FEED, pickGenres, SENSITIVE_GENRES, SET_APART } from '../feed/genres';
import { createPictureId } from '../pictures/pictureIds';
import { COVER_SIZE, getPrint, PRINTS } from '../pictures/prints';
import { members } from '../profile/members';
import { random, type Random } from '../random';
import { writeCaption, writeWardrobe } from './captions';
import { Casting, listPosters, takePoster } from './casting';
import { createCredits, createLock, pickLovers, type WorkPlan } from './createCredits';
import { SENSITIVITY_LOCK, type StoredWork } from './works';

const DAY = 86_400_000;
const SPAN = HISTORY_DAYS * DAY;
const FIRST_ID = 20_000;
/** The app opens as this member: a notice about sensitive works would greet every newcomer. */
const TAME_MEMBER = 'mirelapetrosian';

/** Two years of works, the newest first. */
export function createWorks(db: Db): StoredWork[] {
  const { all } = db.get(members);
  const casting = new Casting(all);
  const posters = listPosters(all);
  const lovers = all.filter(
    ({ profile }) => profile.profileType === 'creative' && profile.securityLevel >= 20,
  );
  const tameMemberId = db.get(members).bySlug(TAME_MEMBER)?.id;
  const r = random('works');

  return posters.map((_, index) => {
    const age = SPAN * ((index + 0.2 + r.next() * 0.6) / posters.length) ** 1.1;
    const print = getPrint(pickPrint(index));
    const poster = takePoster(posters, index, casting.takenBy(print));
    const issue = poster.profile.organizationAccountType === 'publisher' ? casting.countIssue(poster) : null;
    return createWork({
      id: FIRST_ID - index,
      date: db.startedAt - age,
      poster,
      issue,
      print,
      casting,
      lovers,
      tameMemberId,
      r,
    });
  });
}

const orders = new Map<number, number[]>();

/** Each print comes once before any comes again, in another order every time. */
function pickPrint(index: number): number {
  const round = Math.floor(index / PRINTS.length);
  const order = orders.get(round) ?? random('round', round).some([...PRINTS.keys()], PRINTS.length);
  orders.set(round, order);
  return order[index % PRINTS.length] ?? 0;
}

function createWork(plan: WorkPlan): StoredWork {
  const { id, date, poster, issue, print, r } = plan;
  const isCover = issue !== null;
  const picked = isCover ? ['fashion', 'portrait'] : pickGenres(print, r);
  const isPrivate = !isCover && r.chance(0.025);
  const apart = picked.some((genre) => SET_APART.includes(genre));
  const credits = createCredits(plan);
  const isTame = credits.some(({ profileId }) => profileId === plan.tameMemberId);
  const genres = isTame ? picked.filter((genre) => !SENSITIVE_GENRES.includes(genre)) : picked;
  const [primaryCategory = 'fashion'] = genres;
  const marked = r.chance(0.004);
  const hasSensitiveContent = !isTame && (marked || genres.some((genre) => SENSITIVE_GENRES.includes(genre)));
  const { width, height } = isCover ? COVER_SIZE : print;
  const lovedBy = isPrivate ? new Set<number>() : pickLovers(plan, credits);

  return {
    id,
    slug: createWorkSlug(id),
    uuid: isCover ? createPictureId('cover', poster.id, issue) : createPictureId('work', print.number, id),
    print: isCover ? null : print.number,
    coverOf: new Set(isCover ? [poster.id] : []),
    type: 'image',
    extension: 'jpg',
    width,
    height,
    duration: null,
    externalId: null,
    caption: isCover ? 'Out now.' : writeCaption(print, poster, date, r),
    wardrobeCreditsText: writeWardrobe(print, r),
    primaryCategory,
    tags: apart || isPrivate ? genres : [...genres, GLOBAL_FEED],
    credits,
    editRights: isPrivate && r.chance(0.4) ? createLock(plan) : [],
    uploaderProfileId: poster.id,
    isPrivate,
    hasSensitiveContent,
    muted: r.chance(0.003),
    lovedBy,
    commentCount: isPrivate ? 0 : countComments(lovedBy.size, r),
    shareCount: Math.floor(lovedBy.size * r.between(0, 0.3)),
    dateCreated: Math.round(date),
    dateMadePublic: isPrivate ? null : Math.round(date),
    deletedDate: r.chance(0.002) ? Math.round(date + DAY) : null,
    adminTags: [
      ...(lovedBy.size > 40 && r.chance(0.3) ? ['staff-selections'] : []),
      ...(hasSensitiveContent && r.chance(0.1) ? [SENSITIVITY_LOCK] : []),
    ],
  };
}

function countComments(loves: number, r: Random) {
  return r.chance(0.45) ? 0 : Math.floor((loves / 4) * r.next() * 1.6);
}

/** A short key that doesn't tell how many works there are. */
export function createWorkSlug(id: number): string {
  return (Math.imul(id, 0x9e3779b1) >>> 0).toString(36).padStart(7, '0');
}
