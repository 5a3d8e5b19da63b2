import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { readPageContext } from '@/core/api/readPageContext';
import { InvariantError } from '@/core/errors';
import type { Work } from '@/domain/works/work';
import { fetchWorksRemovedFromPortfolio } from '@/domain/works/workApi';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';

/** What the teams of the last weeks made. */
export async function fetchTrendingTeamWorks(
  apiClient: ApiClient,
  { offset, limit, extraParams }: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const path = '/v2/discover/trending-team-works';
  const { records, context } = await apiClient.getRequiredRecordsWithContext<Work>(path, 'work', {
    ...(extraParams as ApiQuery | undefined),
    workLimit: limit,
    decayLength: '14d',
    offset,
    limit: 2 * limit,
  });
  return { works: records, ...readPageContext(context) };
}

/** The works that a profile took out of its portfolio: "removed-from-portfolio/ana/1700000000000". */
export async function fetchRemovedPortfolioWorks(
  apiClient: ApiClient,
  { collectionId, offset, limit }: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const [, profileSlug] = collectionId.split('/');
  if (!profileSlug) throw new InvariantError(`Invalid collection id: ${collectionId}`);
  const works = await fetchWorksRemovedFromPortfolio(apiClient, { profileSlug, offset, limit });
  return { works, total: null, complete: null };
}
