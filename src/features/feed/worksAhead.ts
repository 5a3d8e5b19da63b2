import { createAhead } from '@/core/requests/createAhead';

import type { WorkCollectionFetchParams, WorkCollectionPage } from './workCollection';

/** The first page of the feed that the app begins with. */
export const worksAhead = createAhead<WorkCollectionFetchParams, WorkCollectionPage>();
