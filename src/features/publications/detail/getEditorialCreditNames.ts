import { getCleanName } from '@/domain/profile/profileNames';
import type { Credit, Work } from '@/domain/works/work';
import { aggregateCredits, getCreditsForDisplay } from '@/domain/works/workCredits';

/** Everybody who worked on an editorial, as its magazine's readers see them. */
export function getEditorialCreditNames(works: readonly Work[], viewerProfileId: number | null): string[] {
  const workCredits = aggregateCredits(works).map((credit): Credit => ({
    ...credit,
    id: 0,
    status: 'approved',
    showInPortfolio: true,
    deletedDate: null,
    canEditWork: false,
    coord: null,
    dateCreated: 0,
  }));
  const { nonPublicationCredits } = getCreditsForDisplay({
    workCredits,
    uploaderProfileId: works[0]?.uploaderProfileId,
    viewerProfileId,
    excludeBlocked: true,
  });
  return nonPublicationCredits.map(({ creditedProfile: { fullName, defaultSpecialtyName } }) =>
    getCleanName(fullName, defaultSpecialtyName),
  );
}
