import type { ApiClient } from '@/core/api/ApiClient';
import { shuffle } from '@/core/lists';
import { useFetcher } from '@/core/requests/useFetcher';
import { fetchTrending, getWorksWithTeams } from '@/domain/profile/trending';

interface TrendingChoice {
  readonly excludeSensitiveContent: boolean;
  readonly date?: number;
}

/** What is trending now; `refresh` looks again. */
export function useTrending({ excludeSensitiveContent, date }: TrendingChoice) {
  return useFetcher(fetchTrendingData, { excludeSensitiveContent, date });
}

async function fetchTrendingData(apiClient: ApiClient, choice: TrendingChoice) {
  const { works, pubsWithWorks } = await fetchTrending(apiClient, { ...choice, limit: 100 });
  const worksWithTeams = getWorksWithTeams(works);
  shuffle(worksWithTeams);
  return {
    works,
    /** One work of each team, in any order. */
    worksWithTeams,
    pubsWithWorks,
  };
}
