import { t } from '@/core/texts/translations';
import type { Collaborator } from '@/domain/profile/collaborator';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileDupeReport } from '@/features/profile/profileDupe';

type Obstacles = Pick<ProfileDupeReport, 'reasonsCantBeMerged' | 'mustBeDestinationToMerge'>;

export const isMergeAllowed = ({ reasonsCantBeMerged, mustBeDestinationToMerge }: Obstacles): boolean =>
  reasonsCantBeMerged.length === 0 && !mustBeDestinationToMerge;

/** With these, the other way round is no better. */
const IN_BOTH_DIRECTIONS = ['sameProfile', 'bothMustBeDestinationToMerge'];

export const isSwapNeeded = ({ reasonsCantBeMerged, mustBeDestinationToMerge }: Obstacles): boolean =>
  mustBeDestinationToMerge && !reasonsCantBeMerged.some((reason) => IN_BOTH_DIRECTIONS.includes(reason));

export function getMergeVerdict(confidenceScore: number) {
  if (confidenceScore >= 0.5) return { text: t('okToMerge'), color: 'successText' } as const;
  if (confidenceScore > 0.2) return { text: t('mergeWithCaution'), color: 'warningBg' } as const;
  return { text: t('mergeNotRecommended'), color: 'destructiveFg' } as const;
}

/** Who worked with both, in the order of the first list. */
export function getSharedCollaborators(ofOne: readonly Collaborator[], ofOther: readonly Collaborator[]) {
  const ids = new Set(ofOther.map(({ profile }) => profile.id));
  return ofOne.map(({ profile }) => profile).filter(({ id }) => ids.has(id));
}

/** Where the letter is kept until the two are one. */
export const getMergeEmailPlace = (pair: Readonly<Record<'source' | 'destination', Profile>>) =>
  `merge/${pair.source.slug}/${pair.destination.slug}`;

/** What the member reads when staff merged their profiles. */
export function getMergeEmailText({ fullName, slug }: Profile, appUrl: string): string {
  return [
    `Hi ${fullName},`,
    'Your profiles have been merged as requested. You can see your updated profile here:',
    `${appUrl}/${slug}`,
    'Please let us know if you have any questions.',
    'Pelgra Support',
  ].join('\n\n');
}
