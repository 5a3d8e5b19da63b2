import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { Work } from '@/domain/works/work';
import { getByHeroUuid } from '@/domain/works/workApi';

/** The work behind a cover, as soon as it is known, and what loads it again. */
export function useHeroWorkFetcher(
  heroUuid: string | null | undefined,
): readonly [Work | null, () => Promise<void>] {
  const { req, refresh } = useFetcher(fetchHeroWork, heroUuid ?? '', { enabled: Boolean(heroUuid) });
  return [heroUuid && req.data?.heroUuid === heroUuid ? req.data.work : null, refresh];
}

/** An answer says which cover it is about: the last one stays until the next has come. */
const fetchHeroWork = async (apiClient: ApiClient, heroUuid: string) => ({
  heroUuid,
  work: await getByHeroUuid(apiClient, { heroUuid }),
});
