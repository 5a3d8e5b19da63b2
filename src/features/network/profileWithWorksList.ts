import type { Profile } from '@/domain/profile/profile';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import type { Work } from '@/domain/works/work';

interface ProfileWithWorksListData {
  /** All of the list, also those without a card. */
  readonly profiles: readonly Profile[];
  /** What the cards show, one work each. */
  readonly works: readonly Work[];
  readonly profilesByWorkId: ReadonlyMap<number, Profile>;
}

/** Chooses a work for each profile, so that a work that several made together shows once. */
export function getProfileWithWorksListData(
  profilesWithWorks: readonly Pick<ProfileWithWork, 'profile' | 'works'>[],
): ProfileWithWorksListData {
  const works: Work[] = [];
  const profilesByWorkId = new Map<number, Profile>();
  for (const { profile, works: own } of profilesWithWorks) {
    const work = own.slice(0, 2).find(({ id }) => !profilesByWorkId.has(id));
    if (!work) continue;
    works.push(work);
    profilesByWorkId.set(work.id, profile);
  }
  return { profiles: profilesWithWorks.map(({ profile }) => profile), works, profilesByWorkId };
}
