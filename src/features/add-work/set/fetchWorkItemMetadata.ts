import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord } from '@/core/api/apiRecords';
import { WorkMetadataStatus } from '@/core/vocabulary/enums';
import type { Work } from '@/domain/works/work';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { getOrProcessWorkMetadata } from '@/domain/works/workMetadataApi';

import { hasSameSlugs } from './workItems';
import type { SyncedWorkItem, WorkItemsById } from './workSet';
import { getItem, type WorkSetTools } from './workSetTools';

/** Asks what the service saw in the works that were stored since an earlier look at the set. */
export async function fetchWorkItemMetadata(
  tools: WorkSetTools,
  {
    prevItemsById,
    itemsById,
  }: { readonly prevItemsById: WorkItemsById | null; readonly itemsById: WorkItemsById },
): Promise<void> {
  for (const item of Object.values(itemsById)) {
    if (item.status !== 'synced' || prevItemsById?.[item.id]?.status === 'synced') continue;
    const getSynced = () => getSyncedItem(tools, item.id);
    const isWanted = () => tools.isOpen() && getSynced() !== null;
    await tools
      .keepTrying(() => fetchMetadata(tools, item, getSynced), { isWanted })
      .catch((error: unknown) => {
        if (isWanted()) throw error;
      });
  }
}

function isWorkMetadataProcessingComplete({
  processingStatus,
  imageClassifierStatus,
}: Pick<WorkMetadata, 'processingStatus' | 'imageClassifierStatus'>): boolean {
  const ends: (string | null)[] = [
    WorkMetadataStatus.ProcessingComplete,
    WorkMetadataStatus.ProcessingFailed,
  ];
  return ends.includes(processingStatus) && ends.includes(imageClassifierStatus);
}

/** The picture's analysis and the genres that follow from it come from two places, whichever is faster. */
async function fetchMetadata(
  { apiClient, dispatch }: WorkSetTools,
  { id: itemId, work: { slug, ...asked } }: SyncedWorkItem,
  getSynced: () => SyncedWorkItem | null,
): Promise<void> {
  let isTold = false;
  function tell(workMetadata: WorkMetadata | null) {
    if (isTold || !workMetadata || !isWorkMetadataProcessingComplete(workMetadata)) return;
    isTold = true;
    dispatch({ type: 'WORK_METADATA_UPDATED', itemId, workMetadata });
  }

  async function fetchGenres() {
    const { workMetadata, work } = await fetchAssignedCategories(apiClient, slug);
    tell(workMetadata);
    const present = getSynced()?.work;
    // The member may have chosen genres since: theirs hold.
    if (!work || !present || !hasSameGenres(present, asked)) return;
    const { primaryCategory, tags } = work;
    dispatch({ type: 'WORK_INFO_UPDATED', itemId, info: { primaryCategory, tags } });
  }
  await Promise.all([getOrProcessWorkMetadata(apiClient, { slug }).then(tell), fetchGenres()]);
}

async function fetchAssignedCategories(apiClient: ApiClient, slug: string) {
  const answer = await apiClient.get(apiPath`/v2/works/${slug}/metadata-assigned-categories`);
  return {
    workMetadata: extractRecord<WorkMetadata>(answer, 'workMetadata'),
    work: extractRecord<Work>(answer, 'work'),
  };
}

type Genres = Pick<Work, 'primaryCategory' | 'tags'>;

function hasSameGenres(first: Genres, second: Genres): boolean {
  return first.primaryCategory === second.primaryCategory && hasSameSlugs(first.tags, second.tags);
}

function getSyncedItem(tools: WorkSetTools, itemId: number): SyncedWorkItem | null {
  const item = getItem(tools, itemId);
  return item?.status === 'synced' ? item : null;
}
