import type { ApiClient } from '@/core/api/ApiClient';
import { shuffle } from '@/core/lists';
import { type FetcherResult, useFetcher } from '@/core/requests/useFetcher';
import { fetchTrending, getWorksWithTeams, type Trending } from '@/domain/profile/trending';
import type { Work } from '@/domain/works/work';

interface TrendingChoice {
  readonly excludeSensitiveContent: boolean;
  readonly date?: number;
}

interface TrendingData extends Pick<Trending, 'works' | 'pubsWithWorks'> {
  /** One work of each team, in any order. */
  readonly worksWithTeams: readonly Work[];
}

/** What is trending now; `refresh` looks again. */
export function useTrending({
  excludeSensitiveContent,
  date,
}: TrendingChoice): Pick<FetcherResult<TrendingData>, 'req' | 'refresh'> {
  return useFetcher(fetchTrendingData, { excludeSensitiveContent, date });
}

async function fetchTrendingData(apiClient: ApiClient, choice: TrendingChoice): Promise<TrendingData> {
  const { works, pubsWithWorks } = await fetchTrending(apiClient, { ...choice, limit: 100 });
  const worksWithTeams = getWorksWithTeams(works);
  shuffle(worksWithTeams);
  return { works, worksWithTeams, pubsWithWorks };
}
