import { splitIntoGroups } from '@/core/lists';
import { isLoggedIn, type Session } from '@/core/session/session';
import type { JobPost } from '@/domain/jobs/jobPost';

import { filterForYouPosts, getForYouSpecialtyName } from './rankJobPosts';

/** How many posts one answer of the service brings. */
export const JOB_BOARD_PAGE_SIZE = 100;

interface SplitPosts {
  readonly forYou: readonly JobPost[];
  readonly others: readonly JobPost[];
}

/**
 * Parts the board's posts in those for the viewer and the others. Only the first page has a say in what is "For You":
 * what comes while the member scrolls is added below, or the cards in sight would jump.
 */
export function splitJobPosts(posts: readonly JobPost[], session: Session): SplitPosts {
  const specialtyName = isLoggedIn(session) ? getForYouSpecialtyName(session) : null;
  const gender = isLoggedIn(session) ? session.profile.gender : null;
  if (!specialtyName || !gender) return { forYou: [], others: posts };

  const [firstPage = [], ...pages] = splitIntoGroups(posts, JOB_BOARD_PAGE_SIZE).map((page) =>
    filterForYouPosts({ posts: page, specialtyName, gender }),
  );
  const [forYou = [], others = []] = firstPage;
  return { forYou, others: [others, ...pages.flat()].flat() };
}
