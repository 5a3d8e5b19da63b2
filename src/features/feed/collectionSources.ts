import type { ApiClient } from '@/core/ApiClient';
import { InvariantError } from '@/core/errors';

import { fetchProfileWorkCollection } from './profileWorkCollection';
import type { WorkCollectionFetchParams, WorkCollectionPage } from './workCollection';

export type FetchWorks = (
  apiClient: ApiClient,
  params: WorkCollectionFetchParams,
) => Promise<WorkCollectionPage>;

export interface CollectionSource {
  readonly fetchWorks: FetchWorks;
  /** The size of the first page, and of the later ones. */
  readonly defaultInitialLimit: number;
  readonly defaultLimit: number;
  readonly defaultExtraParams: WorkCollectionFetchParams['extraParams'];
}

interface SourceOptions {
  readonly experimentalFeedsEnabled: boolean;
}

/** Where the works of a collection come from, by the first piece of its id. */
const SOURCES: Readonly<Record<string, (options: SourceOptions) => CollectionSource>> = {
  profile: ({ experimentalFeedsEnabled }) => ({
    fetchWorks: fetchProfileWorkCollection,
    defaultInitialLimit: 15,
    defaultLimit: 50,
    defaultExtraParams: experimentalFeedsEnabled ? { experimentalFeed: true } : undefined,
  }),
};

export function getFetchWorksForCollection(collectionId: string, options: SourceOptions): CollectionSource {
  const [name = '', ...rest] = collectionId.split('/');
  if (rest.length === 0 || !Object.hasOwn(SOURCES, name)) {
    throw new InvariantError(`Unrecognized collection: ${collectionId}`);
  }
  return SOURCES[name]!(options);
}
