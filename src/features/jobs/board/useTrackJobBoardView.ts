import { useEffect } from 'react';

import { useApiClient } from '@/core/AppContext';
import { trackJobPostListView } from '@/domain/jobs/jobPostApi';

import type { JobBoardListParams } from './jobBoardApi';

/** Counts for which jobs a member looks. */
export function useTrackJobBoardView(params: JobBoardListParams) {
  const apiClient = useApiClient();
  const { viewerSlug, isPaid, specialtyName, contentCategorySlugs: genres, lat, lon } = params;
  const filterParams = {
    ...(isPaid !== null && { isPaid }),
    ...(specialtyName && { specialtyName }),
    ...(genres && { contentCategorySlugs: genres }),
    ...(lat !== null && lon !== null && { lat, lon }),
  };
  const view = JSON.stringify(Object.keys(filterParams).length > 0 ? filterParams : null);

  useEffect(() => {
    if (!viewerSlug) return;
    trackJobPostListView(apiClient, { filterParams: JSON.parse(view) as typeof filterParams | null }).catch(
      (error: unknown) => console.log('Failed to track job post list view', error),
    );
  }, [apiClient, viewerSlug, view]);
}
