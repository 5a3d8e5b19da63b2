import type { Store } from '@/core/store/store';
import { fetchWorksForProfile, takeInTurn } from '@/domain/works/profileWorkApi';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import type { Work } from '@/domain/works/work';
import {
  addWorksToCollectionStoreState,
  getCollectionWorksFromStoreState,
} from '@/domain/works/workCollectionStore';

interface CombinedWorksRequest {
  readonly apiClient: Parameters<typeof fetchWorksForProfile>[0]['apiClient'];
  readonly store: Store;
  readonly slugs: readonly string[];
  readonly type: ProfileWorkType;
  readonly offset: number;
  readonly limit: number;
}

/** Works of several profiles in turn. What the store holds of a profile is not asked for again. */
export async function fetchCombinedWorksForProfiles({
  slugs,
  ...request
}: CombinedWorksRequest): Promise<Work[]> {
  const lists = await Promise.all(slugs.map((slug) => loadWorks({ ...request, slug })));
  return takeInTurn(lists, request.limit);
}

async function loadWorks({
  store,
  slug,
  ...request
}: Omit<CombinedWorksRequest, 'slugs'> & { readonly slug: string }): Promise<readonly Work[]> {
  const { type, offset, limit } = request;
  const collectionId = `profile/${slug}/${type}`;
  const stored = getCollectionWorksFromStoreState(store.getState(), collectionId);
  if (stored) return stored;

  const { works, complete } = await fetchWorksForProfile({ ...request, slug, categorySlug: null });
  store.setState((prevState) =>
    addWorksToCollectionStoreState({
      prevState,
      collectionId,
      newWorks: works,
      position: offset,
      complete: complete ?? works.length < limit,
    }),
  );
  return works;
}
