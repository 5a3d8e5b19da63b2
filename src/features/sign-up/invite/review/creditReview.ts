import { isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';
import { getCreditForProfile, hasWorkEditRight } from '@/domain/profile/permissions';
import type { Credit, Work } from '@/domain/works/work';

/** The member's credit, also one that still waits for approval. */
export function getCreditForReview(credits: readonly Credit[], profileId: number): Credit | null {
  return getCreditForProfile(credits, profileId, { status: null });
}

/** Whether others have closed the credits to the member. */
export function isWorkLocked({ editRights }: Pick<Work, 'editRights'>, session: Session): boolean {
  const locks = editRights.filter(({ overrideCredits }) => overrideCredits);
  if (locks.length === 0) return false;
  return !isLoggedIn(session) || !hasWorkEditRight(session.profile, session.detail.managedReps, locks);
}

/** What the works of a submission say about the member. */
export function reviewCredits(works: readonly Work[], session: LoggedInSession) {
  const getCredit = ({ credits }: Work) => getCreditForReview(credits, session.profile.id);
  const creditedWorks = works.filter(getCredit);
  const credits = creditedWorks.flatMap((work) => getCredit(work) ?? []);
  return {
    /** Those with the member's credit first. */
    displayWorks: [...creditedWorks, ...works.filter((work) => !getCredit(work))],
    specialtyNames: [...new Set(credits.flatMap((credit) => credit.specialtyNames))].join(', '),
    isPending: credits.some(({ status }) => status === 'suggested'),
    mayChange: !creditedWorks.some((work) => isWorkLocked(work, session)),
  };
}
