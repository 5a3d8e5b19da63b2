import isDeepEqual from 'fast-deep-equal';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { fetchDupeReport } from '@/domain/profile/staffProfileApi';

interface DupeReportOptions {
  readonly distanceDecayMiles?: number;
  readonly limitPerCheck?: number;
}

/** How likely two profiles are the same person's; the second one is to go into the first. */
export function useProfileDupeReportFetcher(
  slug: string,
  otherProfileSlug: string,
  { distanceDecayMiles, limitPerCheck }: DupeReportOptions = {},
) {
  const params = { slug, otherProfileSlug, distanceDecayMiles, limitPerCheck };
  const { req, refresh } = useFetcher(fetchReportOfPair, params);
  // A merge must never rest on the report of another pair, or of the other direction.
  const report = req.data && isDeepEqual(req.data.params, params) ? req.data.report : null;
  return { report, loading: req.loading, error: req.loading ? null : req.error, refresh };
}

async function fetchReportOfPair(apiClient: ApiClient, params: Parameters<typeof fetchDupeReport>[1]) {
  return { params, report: await fetchDupeReport(apiClient, params) };
}
