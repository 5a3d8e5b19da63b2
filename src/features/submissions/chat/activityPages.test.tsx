import { act, renderHook } from '@testing-library/react';

import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import { PretendApi } from '../../../../test/PretendApi';
import { createActivityPages } from './activityPages';

const PATH = 'GET /v2/submissions/77/activity';

/** A submission on which `count` things happened, loaded as its chat does it. */
function openActivity(count: number) {
  const service = { count, isDown: false };
  const apiClient = new PretendApi();
  const answer = async () => {
    if (service.isDown) throw new Error('offline');
    const { beforeId, limit } = apiClient.asked(PATH).at(-1)!;
    const newest = beforeId ? Number(beforeId) - 1 : service.count;
    const length = Math.min(Number(limit), newest);
    const ids = Array.from({ length }, (_, index) => newest - index);
    return { submissionActivity: ids.map((id) => ({ id, dateCreated: id })) };
  };
  apiClient.on(PATH, answer);

  const pages = { ...createActivityPages(apiClient, 77), manualRefresh: true };
  const { result } = renderHook(() => usePaginatedFetcher(pages));
  const loader = { refresh: (offset: number) => act(() => result.current.refresh(offset)) };
  const getAskedIds = () => apiClient.asked(PATH).map(({ beforeId }) => beforeId ?? 'newest');
  const fetchMore = () => act(async () => result.current.fetchMore());
  const getRange = () => [result.current.req.data?.length, result.current.req.data?.at(-1)?.id];
  return { service, loader, fetchMore, getAskedIds, getRange };
}

test('a reload brings what is new, and older pages go on where they ended', async () => {
  const { service, loader, fetchMore, getAskedIds, getRange } = openActivity(250);
  await loader.refresh(0);
  await fetchMore();
  expect(getRange()).toEqual([200, 51]);

  service.count = 252;
  await loader.refresh(0);
  expect(getRange()).toEqual([202, 51]);
  await fetchMore();
  await fetchMore();
  expect(getRange()).toEqual([252, 1]);
  await loader.refresh(0);
  await fetchMore();
  expect(getAskedIds()).toEqual(['newest', '151', 'newest', '51', 'newest']);
});

test('after a failed reload the next try brings the news, not an older page', async () => {
  const { service, loader, fetchMore, getAskedIds, getRange } = openActivity(150);
  await loader.refresh(0);
  Object.assign(service, { count: 151, isDown: true });
  await loader.refresh(0);
  service.isDown = false;
  await fetchMore();
  expect(getRange()).toEqual([101, 51]);
  expect(getAskedIds()).toEqual(['newest', 'newest', 'newest']);
});

test('after very much news nothing is missing in between', async () => {
  const { service, loader, fetchMore, getRange } = openActivity(150);
  await loader.refresh(0);
  service.count = 400;
  await loader.refresh(0);
  expect(getRange()).toEqual([100, 301]);
  await fetchMore();
  expect(getRange()).toEqual([200, 201]);
});
