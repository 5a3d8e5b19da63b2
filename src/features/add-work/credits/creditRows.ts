import { distinctBy } from '@/core/lists';
import type { Collaborator } from '@/domain/profile/collaborator';
import type { Profile } from '@/domain/profile/profile';
import type { Credit } from '@/domain/works/work';
import type { AggregatedCredit } from '@/domain/works/workCredits';

const MAX_FROM_OTHER_WORKS = 8;
const MAX_COLLABORATORS = 4;
const MAX_SUGGESTIONS = 10;

/** Whoever the work is added for comes first, and once. */
export function getCreditRows(credits: readonly Credit[], forProfileId: number): readonly Credit[] {
  const own = credits.find(({ creditedProfile }) => creditedProfile.id === forProfileId);
  return own
    ? [own, ...credits.filter(({ creditedProfile }) => creditedProfile.id !== forProfileId)]
    : credits;
}

interface CreditSuggestionsParams {
  readonly forProfileId: number;
  readonly credits: readonly Credit[];
  /** Whose credits are on their way. */
  readonly adding: readonly Profile[];
  /** The people of the other works that are being added. */
  readonly aggCredits?: readonly AggregatedCredit[] | null;
  readonly collabs?: readonly Collaborator[] | null;
}

/** Who else may have worked on this: first the people of the other works, then those the member works with. */
export function getCreditSuggestions(params: CreditSuggestionsParams): AggregatedCredit[] {
  const { forProfileId, credits, adding, aggCredits, collabs } = params;
  if (!credits.some(({ creditedProfile }) => creditedProfile.id === forProfileId)) return [];

  const taken = new Set([
    forProfileId,
    ...adding.map(({ id }) => id),
    ...credits.filter(({ status }) => status === 'approved').map(({ creditedProfile }) => creditedProfile.id),
  ]);
  const isFree = ({ creditedProfile }: AggregatedCredit) => !taken.has(creditedProfile.id);

  const fromOtherWorks = (aggCredits ?? []).filter(isFree).slice(0, MAX_FROM_OTHER_WORKS);
  fromOtherWorks.forEach(({ creditedProfile }) => taken.add(creditedProfile.id));
  const collaborators = (collabs ?? [])
    .map(({ profile }) => ({
      creditedProfile: profile,
      specialtyNames: [profile.defaultSpecialtyName],
      copyrightHolder: false,
    }))
    .filter(isFree)
    .slice(0, MAX_COLLABORATORS);

  const all = distinctBy([...fromOtherWorks, ...collaborators], ({ creditedProfile }) => creditedProfile.id);
  return all.slice(0, MAX_SUGGESTIONS);
}
