import { act, renderHook } from '@testing-library/react';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createSubmission } from '../../../../test/submissions';
import { useSubmissionsCreditedOnFetcher } from './useSubmissionsCreditedOnFetcher';

const COUNT = 'GET /v2/admin/profiles/ana/submissions-credited-count';
const LIST = 'GET /v2/admin/profiles/ana/submissions-credited-on';

/** From the newest, whose id is the highest, down. */
const createPage = (from: number, to: number) => ({
  submission: Array.from({ length: from - to + 1 }, (_, index) => createSubmission({ id: from - index })),
});

async function show(apiClient: PretendApi) {
  const { result } = renderHook(() => useSubmissionsCreditedOnFetcher({ slug: 'ana' }), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()}>
        {children}
      </AppProviders>
    ),
  });
  await act(async () => {});
  return result;
}

test.each([
  { total: 40, pages: 2 },
  { total: null, pages: 3 }, // an empty page tells the end
])('with a total of $total, 40 submissions take $pages pages', async ({ total, pages }) => {
  const api = new PretendApi()
    .on(
      COUNT,
      total === null
        ? new Error('down')
        : { submissionsCreditedOnCount: [{ submissionsCreditedOnCount: total }] },
    )
    .on(LIST, createPage(40, 21));
  const result = await show(api);
  api.on(LIST, createPage(20, 1));
  await act(async () => result.current.fetchMore());
  api.on(LIST, { submission: [] });
  await act(async () => result.current.fetchMore());
  await act(async () => result.current.fetchMore());
  expect(api.asked(LIST).map(({ beforeId }) => beforeId)).toEqual([undefined, '21', '1'].slice(0, pages));
  expect(result.current.req.data).toHaveLength(40);
});

test('after a failed page the list starts again, and shows each submission once', async () => {
  const api = new PretendApi().on(COUNT, new Error('down')).on(LIST, createPage(40, 21));
  const result = await show(api);
  api.on(LIST, new Error('down'));
  await act(async () => result.current.fetchMore());
  expect(result.current.req.error).toBeInstanceOf(Error);
  api.on(LIST, createPage(40, 21));
  await act(() => result.current.refresh());
  expect(api.asked(LIST).at(-1)).toEqual({ limit: '20' });
  expect(result.current.req).toMatchObject({ error: null, data: { length: 20 } });
});
