import { act, fireEvent, screen } from '@testing-library/react';

import { markFirstScreenShown, whenFirstScreenShown } from '@/core/start/firstScreen';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { SensitiveContentPolicyChecker } from './SensitiveContentPolicyChecker';

const GET_WORKS = 'GET /v2/profiles/ana/hot-works-grouped';
const GET_GENRES = 'GET /v2/content-categories/following';
const TITLE = 'Important Note About Sensitive Content';
const CHECKED = 'pelgra__sensitiveContentPolicyLastChecked';

const createApi = ({ isSensitive = false, genre = 'beauty' }) =>
  new PretendApi()
    .on(GET_WORKS, { work: [{ slug: 'a', hasSensitiveContent: isSensitive }] })
    .on(GET_GENRES, { contentCategoryContentCountsDetail: [{ contentCategory: { slug: genre } }] });

async function renderChecker(apiClient: PretendApi) {
  const { unmount } = renderInApp(<SensitiveContentPolicyChecker />, { apiClient });
  await act(() => new Promise((done) => setTimeout(done, 10)));
  return unmount;
}

beforeAll(async () => {
  markFirstScreenShown();
  await whenFirstScreenShown();
});
beforeEach(() => localStorage.clear());

test.each([
  { isSensitive: true, genre: 'boudoir', says: /you added photos that.*from your profile/s },
  { isSensitive: false, genre: 'boudoir', says: /you follow genres that.*from anyone's profile/s },
])('sensitive works: $isSensitive, genre $genre: the notice shows once', async ({ says, ...member }) => {
  const apiClient = createApi(member);
  const leave = await renderChecker(apiClient);
  expect(screen.getByText(says)).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Done' }));
  leave();

  await renderChecker(apiClient);
  expect(screen.queryByText(TITLE)).toBeNull();
  expect(apiClient.received(GET_WORKS)).toHaveLength(1);
});

test('a member whom it does not concern is asked about again the next time, as after a failure', async () => {
  const apiClient = createApi({});
  (await renderChecker(apiClient))();
  apiClient.on(GET_GENRES, new Error('offline'));
  (await renderChecker(apiClient))();

  expect(screen.queryByText(TITLE)).toBeNull();
  expect(apiClient.received(GET_WORKS)).toHaveLength(2);
  expect(localStorage.getItem(CHECKED)).toBeNull();
});
