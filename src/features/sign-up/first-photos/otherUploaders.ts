import { distinctBy } from '@/core/lists';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import type { Work } from '@/domain/works/work';

/** The colleagues who put photos of these people on the service. */
export function getOtherUploaders(
  works: readonly Pick<Work, 'credits' | 'uploaderProfileId'>[],
  ownIds: readonly number[],
): Profile[] {
  const uploaders = works.flatMap(({ credits, uploaderProfileId }) =>
    credits
      .map(({ creditedProfile }) => creditedProfile)
      .filter(({ id }) => id === uploaderProfileId && !ownIds.includes(id)),
  );
  return distinctBy(uploaders, ({ id }) => id);
}

/** "Ana and Bo", or "Ana, Bo, and others" */
export function formatUploaderNames(uploaders: readonly Profile[]): string {
  const [first, second, ...others] = uploaders.map(({ fullName, defaultSpecialtyName }) =>
    getCleanName(fullName, defaultSpecialtyName),
  );
  if (others.length > 0) return `${first}, ${second}, and others`;
  return second ? `${first} and ${second}` : (first ?? '');
}
