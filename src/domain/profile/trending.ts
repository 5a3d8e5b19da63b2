import type { ApiClient } from '@/core/api/ApiClient';
import { distinctBy } from '@/core/lists';
import { ApprovedLevel, type ProfileLevel, ReviewerLevel } from '@/core/vocabulary/enums';
import type { Work } from '@/domain/works/work';

import type { Profile } from './profile';
import type { ProfileWithWork } from './profileCollections';

export interface Trending {
  /** What the ranking went by, as the feed had it. */
  readonly works: readonly Work[];
  /** Persons, the best first, each with a work that nobody else is shown with. */
  readonly profilesWithWorks: readonly ProfileWithWork[];
  /** The same for organisations. */
  readonly pubsWithWorks: readonly ProfileWithWork[];
}

interface TrendingParams {
  readonly limit: number;
  readonly excludeSensitiveContent: boolean;
  readonly date?: number;
}

/** The works of the last weeks that everybody looks at, and who made them. */
export async function fetchTrending(
  apiClient: ApiClient,
  { limit, excludeSensitiveContent, date }: TrendingParams,
): Promise<Trending> {
  const query = { limit, excludeSensitiveContent, decayLength: '14d', date };
  const [feed, multiFeed] = await Promise.all([
    apiClient.getRecords<Work>('/v2/works/feed', 'work', query),
    apiClient.getRecords<Work>('/v2/works/multi-feed', 'work', query),
  ]);
  const works = multiFeed ?? [];
  const missing = Math.max(0, limit - works.length);
  return rankTrending([...works, ...(feed ?? []).slice(0, missing)]);
}

interface Candidate {
  readonly profile: Profile;
  readonly firstIndex: number;
  loveCount: number;
  bestWork: Work;
}

const LEVEL_WEIGHTS: Readonly<Record<ProfileLevel, number>> = { basic: 0, pro: 1, founding: 1, elite: 2 };

/** Who stands early in the list, is loved or of a higher level comes first. */
export function rankTrending(works: readonly Work[]): Trending {
  const candidates = getCandidates(works);
  const mostLoves = Math.max(0, ...works.map(({ loveCount }) => loveCount));
  const getScore = ({ profile, firstIndex, loveCount }: Candidate) => {
    if (mostLoves === 0) return 0;
    const earliness = (works.length - firstIndex) / works.length;
    return (loveCount / mostLoves) * 0.5 + earliness * 4 + LEVEL_WEIGHTS[profile.profileLevel];
  };

  const shownWorks = new Set<number>();
  const ranked = candidates
    .map((candidate) => ({ ...candidate, score: getScore(candidate) }))
    .slice()
    .sort((a, b) => b.score - a.score)
    .filter(({ profile, bestWork }) => {
      if (profile.securityLevel >= ReviewerLevel || shownWorks.has(bestWork.id)) return false;
      shownWorks.add(bestWork.id);
      return true;
    })
    .map(({ profile, bestWork }) => ({ profile, works: [bestWork] }));
  return {
    works,
    profilesWithWorks: ranked.filter(({ profile }) => profile.profileType !== 'organization'),
    pubsWithWorks: ranked.filter(({ profile }) => profile.profileType === 'organization'),
  };
}

function getCandidates(works: readonly Work[]): Candidate[] {
  const candidates = new Map<number, Candidate>();
  for (const [firstIndex, work] of works.entries()) {
    for (const { creditedProfile: profile } of work.credits) {
      if (profile.securityLevel < ApprovedLevel) continue;
      const candidate = candidates.get(profile.id);
      if (!candidate) {
        candidates.set(profile.id, { profile, firstIndex, loveCount: work.loveCount, bestWork: work });
        continue;
      }
      candidate.loveCount += work.loveCount;
      if (work.loveCount > candidate.bestWork.loveCount) candidate.bestWork = work;
    }
  }
  return [...candidates.values()];
}

/** The first work of each team of two or more. */
export function getWorksWithTeams(works: readonly Work[]): Work[] {
  const teamWorks = works.filter(({ credits }) => credits.length > 1);
  return distinctBy(teamWorks, ({ credits }) =>
    credits
      .map(({ creditedProfile }) => creditedProfile.slug)
      .slice()
      .sort()
      .join(','),
  );
}
