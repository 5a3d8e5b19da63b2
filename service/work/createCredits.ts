import { getSubmissionId } from '../calls/submissionIds';
import type { Print } from '../pictures/prints';
import type { Member } from '../profile/members';
import { random, type Random } from '../random';
import type { Casting } from './casting';
import type { StoredCredit, StoredEditRight } from './works';

/** Shares of works on which a trade is credited beside the photographer. */
const CREW: readonly (readonly [string, number])[] = [
  ['Makeup Artist', 0.62],
  ['Hair Stylist', 0.4],
  ['Wardrobe Stylist', 0.45],
  ['Retoucher', 0.14],
  ['Fashion Designer', 0.12],
  ['Creative Director', 0.05],
  ['Accessory Designer', 0.03],
  ['Photography Studio', 0.04],
  ['Fashion Brand', 0.04],
  ['Jewelry Brand', 0.03],
  ['Beauty Brand', 0.03],
  ['Model Management', 0.03],
];

const STILL_LIFE_CREW = CREW.filter(([trade]) =>
  ['Wardrobe Stylist', 'Retoucher', 'Creative Director'].includes(trade),
);

/** What a work follows from. */
export interface WorkPlan {
  readonly id: number;
  readonly date: number;
  readonly poster: Member;
  /** Which issue of the poster's magazine it is the cover of; null for other works. */
  readonly issue: number | null;
  readonly print: Print;
  readonly casting: Casting;
  readonly lovers: readonly Member[];
  /** Whoever this is has no sensitive works. */
  readonly tameMemberId: number | undefined;
  readonly r: Random;
}

/** A magazine that considers a work holds it until it has decided. */
export function createLock({ id, poster, print, casting, r }: WorkPlan): StoredEditRight[] {
  const magazine = casting.take(print, 'Publication', r);
  if (!magazine) return [];
  const contentTypeId = getSubmissionId(poster.id, magazine.id, true);
  return [{ id, profileId: magazine.id, overrideCredits: true, contentType: 'submission', contentTypeId }];
}

export function createCredits({ id, date, poster, issue, print, casting, r }: WorkPlan): StoredCredit[] {
  const credits: StoredCredit[] = [];
  const add = (member: Member | null, changes: Partial<StoredCredit> = {}) => {
    if (!member || credits.some(({ profileId }) => profileId === member.id)) return;
    // Field by field: thousands of these are made at every start.
    const { copyrightHolder = false, canEditWork = false, coord = null, suggestedById = null } = changes;
    credits.push({
      id: id * 20 + credits.length,
      status: suggestedById === null ? 'approved' : 'suggested',
      profileId: member.id,
      specialtyNames: [member.profile.defaultSpecialtyName],
      copyrightHolder,
      canEditWork,
      showInPortfolio: true,
      coord,
      dateCreated: Math.round(date),
      deletedDate: null,
      suggestedById,
    });
  };

  if (r.chance(0.002)) return credits;
  casting.takenBy(print).add(poster.id);
  const photographer = poster.profile.defaultSpecialtyName === 'Photographer';
  add(poster, { canEditWork: true, copyrightHolder: photographer });
  if (!photographer)
    add(casting.take(print, 'Photographer', r), { copyrightHolder: true, canEditWork: true });

  for (const look of print.looks) {
    if (r.chance(0.1)) continue;
    const coord = { x: Number(r.between(0.35, 0.65).toFixed(2)), y: Number(r.between(0.25, 0.6).toFixed(2)) };
    add(casting.take(print, 'Model', r, look), { coord });
  }
  for (const [trade, share] of print.looks.length > 0 ? CREW : STILL_LIFE_CREW) {
    if (!r.chance(share)) continue;
    const member = casting.take(print, trade, r);
    // The photographer names them; some have not answered yet.
    add(member, r.chance(0.02) ? { suggestedById: poster.id } : {});
  }
  if (issue === null && r.chance(0.1)) add(casting.take(print, 'Publication', r));
  return credits;
}

/** Good pictures of well-known people find more friends, and no print is a hit twice. */
export function pickLovers(
  { id, poster, issue, print, lovers, r }: WorkPlan,
  credits: readonly StoredCredit[],
) {
  const fame = { basic: 0.5, founding: 0.75, pro: 0.85, elite: 1 }[poster.profile.profileLevel];
  const charm = random('charm', print.number).next();
  const hit = issue !== null || r.chance(0.16);
  const share = fame * (0.25 + 0.75 * charm) * (hit ? r.between(0.6, 1) : r.next() ** 2 * 0.45);
  const count = Math.min(lovers.length - 4, Math.round(lovers.length * share));
  const own = new Set(credits.map(({ profileId }) => profileId));

  const lovedBy = new Set<number>();
  const step = STEPS[id % STEPS.length] ?? 1;
  for (let place = id, tries = 0; lovedBy.size < count && tries < lovers.length; place += step, tries += 1) {
    const lover = lovers[place % lovers.length];
    if (lover && !own.has(lover.id)) lovedBy.add(lover.id);
  }
  return lovedBy;
}

/** Walks through a list in several orders, each member once; primes that no such list is long as. */
const STEPS = [101, 103, 107, 109, 113, 127, 131, 137, 139, 149];
