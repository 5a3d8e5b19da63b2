import { isLoggedIn, type Session } from '@/core/session/session';
import { getCreditForProfile } from '@/domain/profile/permissions';
import type { Credit, Work } from '@/domain/works/work';

/** The standing credits of the member and of those whom they represent, by profile id: the work is in their portfolios. */
export function getPortfolioCredits(work: Work, session: Session): readonly Credit[] {
  if (!isLoggedIn(session)) return [];
  const { profile, detail } = session;
  const ids = [profile.id, ...(detail.managedReps ?? []).map(({ managedProfile }) => managedProfile.id)];
  return [...new Set(ids)]
    .sort((a, b) => a - b)
    .map((id) => getCreditForProfile(work.credits, id))
    .filter((credit) => credit !== null);
}
