import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getProfileLevelSortOrder } from '@/domain/profile/profileLevels';
import { isTalentAgencySpecialty } from '@/domain/specialties/specialties';

/** Whom the posts "For You" seek: agencies look for work for their models. */
export function getForYouSpecialtyName(session: LoggedInSession): string | null {
  const org = getDefaultOrgForRep(session.detail);
  const specialtyName = (org ?? session.profile).defaultSpecialtyName;
  return specialtyName && isTalentAgencySpecialty(specialtyName) ? 'Model' : specialtyName;
}

interface Viewer {
  readonly specialtyName: string;
  readonly gender: string;
}

/** Parts the posts for somebody like the viewer from the others; each part ranked. */
export function filterForYouPosts({
  posts,
  specialtyName,
  gender,
}: Viewer & { readonly posts: readonly JobPost[] }): readonly [forYou: JobPost[], others: JobPost[]] {
  const isForYou = (post: JobPost) =>
    post.specialtyName === specialtyName &&
    (specialtyName !== 'Model' || [null, '', 'unspecified', gender].includes(post.preferGender));
  const others = posts.filter((post) => !isForYou(post));
  return [sortJobPosts(posts.filter(isForYou)), sortJobPosts(others)];
}

/** Paid work first, then by who offers it, whether the pay is settled, and how new it is. */
export function sortJobPosts(posts: readonly JobPost[]): JobPost[] {
  const ranked = posts.map((post) => ({ post, rank: getRank(post) }));
  return ranked
    .sort((a, b) => {
      const key = a.rank.findIndex((value, index) => value !== b.rank[index]);
      return key < 0 ? 0 : a.rank[key]! - b.rank[key]!;
    })
    .map(({ post }) => post);
}

/** Its numbers count one after the other; the lower is the better. */
function getRank({ isPaid, rateType, posterProfile, dateCirculatedToViewer }: JobPost): readonly number[] {
  const { organizationAccountType, profileLevel } = posterProfile;
  return [
    isPaid ? 0 : 1,
    getProfileLevelSortOrder(organizationAccountType ?? 'creative', profileLevel),
    rateType === 'negotiable' ? 1 : 0,
    -(dateCirculatedToViewer ?? 0),
  ];
}
