import type { ApiClient } from '@/core/api/ApiClient';
import { readPageContext } from '@/core/api/readPageContext';
import { removeFalsyValues } from '@/core/lists';
import type { JobPost } from '@/domain/jobs/jobPost';
import { approvedJobCities } from '@/domain/jobs/jobPostRules';

import type { JobBoardFilters } from './filters/jobBoardFilters';

/** As far as anything on earth. */
const ANY_DISTANCE_MILES = 12_500;

export interface JobBoardListParams {
  readonly viewerSlug: string | null;
  /** The post that the viewer comes from posting. */
  readonly postedJobPostSlug: string | null;
  readonly lat: number | null;
  readonly lon: number | null;
  readonly radiusMiles: number;
  readonly isPaid: boolean | null;
  readonly specialtyName: string | null;
  readonly preferGender: string | null;
  readonly contentCategorySlugs: readonly string[] | null;
}

export function getJobBoardListParams(
  filters: JobBoardFilters,
  viewer: Pick<JobBoardListParams, 'viewerSlug' | 'postedJobPostSlug'>,
): JobBoardListParams {
  const { payment, genre } = filters;
  const [city, ...others] = approvedJobCities as readonly { readonly lat: number; readonly lon: number }[];
  const onlyCity = others.length === 0 ? city : undefined;
  return {
    ...viewer,
    lat: filters.lat || (onlyCity?.lat ?? null),
    lon: filters.lon || (onlyCity?.lon ?? null),
    radiusMiles: filters.maxDistanceMiles || ANY_DISTANCE_MILES,
    isPaid: payment && payment === 'paid',
    specialtyName: filters.seekingSpecialtyName,
    preferGender: filters.preferGender,
    contentCategorySlugs: genre ? [genre] : null,
  };
}

/** The jobs that members can apply for. */
export async function fetchJobPostsOpenNear(
  apiClient: ApiClient,
  params: JobBoardListParams & { readonly offset: number; readonly limit: number },
) {
  const contentCategorySlugs = params.contentCategorySlugs?.join(',');
  const query = removeFalsyValues({ ...params, contentCategorySlugs }, { allowFalse: true });
  const { records, context } = await apiClient.getRequiredRecordsWithContext<JobPost>(
    '/v2/job-posts/list-open-near',
    'jobPost',
    query,
  );
  return { posts: records, ...readPageContext(context) };
}
