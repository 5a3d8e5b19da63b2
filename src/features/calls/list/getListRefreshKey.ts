import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';

/** Other filters make another list. */
export function getListRefreshKey(filters: GetPublishedFilters): string {
  return `${filters.refreshKey}/${JSON.stringify(filters)}`;
}
