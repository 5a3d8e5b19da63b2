import { useEffect, useEffectEvent, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import type { SubmissionListParams } from '@/domain/submissions/parseSubmissionListParams';
import { SUBMISSIONS } from '@/domain/submissions/submissionThings';
import { useRefreshOnNews } from '@/member/news/useRefreshOnNews';
import { type PaginatedFetcherResult, usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import { subscribeToArchivedSubmissions } from '../archiveSubmission';
import { fetchSubmissions } from '../submissionTrackingApi';
import type { ListedSubmission } from './listedSubmission';
import { mergeSubmissionPage } from './mergeSubmissions';

const PAGE_SIZE = 20;

interface SubmissionListOptions extends SubmissionListParams {
  readonly slug: string;
  /** Whose news tell that the list may have changed. */
  readonly viewerId: number;
}

/** The submissions of a profile, kept up to date while they are in front. */
export function useSubmissionListFetcher(
  options: SubmissionListOptions,
): PaginatedFetcherResult<ListedSubmission> {
  const { slug, viewerId, search, status, archived } = options;
  const apiClient = useApiClient();
  const rowsRef = useRef<readonly ListedSubmission[] | null>(null);
  const list = usePaginatedFetcher<ListedSubmission>({
    fetchKey: `${slug}/${JSON.stringify([search, status, archived])}`,
    fetchLimit: PAGE_SIZE,
    refreshOnRefocus: true,
    about: SUBMISSIONS, // on a wide window the open one stands beside it
    fetchData: ({ offset, limit }) =>
      fetchSubmissions(apiClient, { slug, search, status, archived, offset, limit }),
    mergeData(pages) {
      rowsRef.current = mergeSubmissionPage({ ...pages, limit: PAGE_SIZE });
      return rowsRef.current;
    },
  });

  useRefreshOnNews({ viewerId, about: 'submissions' }, () => void list.refresh());

  /** Where submissions stood that were archived from here: the member may undo it. */
  const placesRef = useRef(new Map<number, number>());
  const refreshAround = useEffectEvent((submissionId: number) => {
    const place = findPlace(list.req.data, submissionId) ?? placesRef.current.get(submissionId) ?? 0;
    placesRef.current.set(submissionId, place);
    // Others may have come first since the list was in front, or this one with its news.
    void list.refresh().then(() => {
      const placeNow = findPlace(rowsRef.current, submissionId) ?? place;
      if (placeNow >= PAGE_SIZE) void list.refresh(placeNow - 1);
    });
  });
  useEffect(() => subscribeToArchivedSubmissions((submissionId) => refreshAround(submissionId)), []);

  return list;
}

export function findPlace(
  submissions: readonly ListedSubmission[] | null,
  submissionId: number,
): number | null {
  const index = submissions?.findIndex(({ id }) => id === submissionId) ?? -1;
  return index < 0 ? null : index;
}
