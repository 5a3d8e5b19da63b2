import { createAhead } from '@/core/requests/createAhead';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';

/** The first page of the feed that the app begins with. */
export const worksAhead = createAhead<WorkCollectionFetchParams, WorkCollectionPage>();
