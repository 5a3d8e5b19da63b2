import { fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { noteChange } from '@/core/requests/changes';
import { MEANWHILE } from '@/core/requests/useReread';
import { createStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';

import { setAppVisible } from '../../../../test/appVisibility';
import { wait } from '../../../../test/drag';
import { createCall, vela } from '../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createPricingOption, createSubmission } from '../../../../test/submissions';
import { CallForWorkScreen } from './CallForWorkScreen';

const CALL = 'GET /v2/profiles/vela/submission-categories/call-1';
const UNFINISHED = 'GET /v2/profiles/ana/vela/unfinished-submissions/call-1';
const START = 'POST /v2/submissions';

const listed = createCall({ pricingOptions: undefined });
const detailed = (price = '0.00') => ({
  submissionCategory: [
    {
      ...createCall({ pricingOptions: [createPricingOption({ price })] }),
      ownerId: vela.id,
      lockOnAccept: false,
      copyrightOwnerOnly: false,
      wardrobeCreditsRequired: false,
    },
  ],
});

function open({ call, unfinished = {}, isFocused = true, profilesBySlug = { vela } }: OpenOptions) {
  vi.useFakeTimers();
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/vela', { profile: [{ ...vela, detail: {} }] })
    .on('GET /v2/profiles/vela/covers', { work: [] })
    .on('GET /v2/profiles/vela/submission-categories', { submissionCategory: [listed] })
    .on('GET /v2/profiles/vela/job-posts', { jobPost: [] })
    .on('GET /v2/profiles/ana/submissions', { submission: [] })
    .on('POST /v2/content-view', {})
    .on(START, { submission: [createSubmission()] })
    .on(UNFINISHED, unfinished)
    .on(CALL, call);
  const store = createStore({
    profilesBySlug,
    submissionCategoriesBySlugs: { 'vela/call-1': listed },
  });
  renderInApp(<CallForWorkScreen />, {
    apiClient,
    store,
    route: { name: 'category-detail', params: { orgSlug: 'vela', catSlug: 'call-1' } },
    router: { isFocused: () => isFocused },
  });
  return apiClient;
}

interface OpenOptions {
  readonly call: Parameters<PretendApi['on']>[1];
  readonly unfinished?: Parameters<PretendApi['on']>[1];
  readonly isFocused?: boolean;
  readonly profilesBySlug?: StoreState['profilesBySlug'];
}

const press = async (name: string) => {
  fireEvent.click(screen.getAllByRole('button', { name })[0]!);
  await wait(100);
};

test('a call from a list shows before the first answer', () => {
  open({ call: detailed(), profilesBySlug: {} });
  expect(screen.getByRole('heading', { name: listed.title })).toBeTruthy();
});

test('a call that says no more than it has to has its page too', async () => {
  const [call] = detailed().submissionCategory;
  const given = ['id', 'slug', 'owner', 'ownerId', 'pricingOptions', 'publishedDate', 'openDate'];
  const sparse = Object.fromEntries(
    Object.entries(call!).map(([name, value]) => [name, given.includes(name) ? value : null]),
  );
  open({ call: { submissionCategory: [sparse] } });
  await wait(100);
  expect(screen.getAllByRole('button', { name: 'Start Submission' })).not.toEqual([]);
});

test.each([
  { price: '0.00', isFocused: true, starts: 1, what: 'starts once they are known' },
  { price: '9.00', isFocused: true, starts: 0, what: 'hears that this phone takes no payments' },
  { price: '0.00', isFocused: false, starts: 0, what: 'starts nothing after going on to another screen' },
])('who starts before the prices are there $what', async ({ price, isFocused, starts }) => {
  const { answer, resolve } = createDelayedAnswer();
  const apiClient = open({ call: answer, isFocused });
  await wait(100);
  await press('Start Submission');
  expect(apiClient.received(START)).toEqual([]);

  resolve(detailed(price));
  await wait(1500);
  expect(apiClient.received(START)).toHaveLength(starts);
  expect(screen.queryAllByText(/paid/i).length > 0).toBe(price !== '0.00');
});

test('who never heard of their submission goes on with it, and begins no second one', async () => {
  const apiClient = open({ call: detailed() });
  await wait(100);
  const lost = new ApiError(undefined, undefined, { url: '' });
  apiClient.on(START, () => {
    apiClient.on(UNFINISHED, lost);
    throw lost;
  });
  await press('Start Submission');
  const begun = { submission: [createSubmission()] };
  apiClient.on(START, begun).on(UNFINISHED, begun);
  await press('Start Submission');
  expect(apiClient.received(START)).toMatchObject([
    { unfinishedSubmissionId: null },
    { unfinishedSubmissionId: createSubmission().id },
  ]);
});

test('a call is shown as saved once the service knows, though it was read again before', async () => {
  const apiClient = open({ call: detailed() });
  const SAVE = `POST /v2/submission-categories/${listed.id}/save`;
  await wait(100);
  apiClient.on(SAVE, new ApiError(undefined, undefined, { url: '' }));
  await press('Save');
  noteChange(MEANWHILE); // back in the app
  await wait(100);

  const [call] = detailed().submissionCategory;
  apiClient.on(SAVE, {}).on(CALL, { submissionCategory: [{ ...call, saved: true }] });
  await wait(3000);
  expect(screen.getByRole('button', { name: 'Saved' })).toBeTruthy();
});

test('who sent their draft on another device meanwhile is not asked to resume it', async () => {
  const apiClient = open({ call: detailed(), unfinished: { submission: [createSubmission()] } });
  await wait(100);
  expect(screen.getAllByRole('button', { name: 'Resume Submission' })).not.toEqual([]);
  apiClient.on(UNFINISHED, {});
  setAppVisible(false);
  setAppVisible(true);
  await wait(100);
  expect(screen.getAllByRole('button', { name: 'Start Submission' })).not.toEqual([]);
});

test('who closes the question for an option finds their submission at the call, and begins no second one', async () => {
  const options = [createPricingOption(), createPricingOption({ id: 2 })];
  const begun = { submission: [createSubmission({ category: createCall({ pricingOptions: options }) })] };
  const apiClient = open({ call: detailed() });
  await wait(100);
  apiClient.on(START, begun);
  await press('Start Submission');
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await wait(1000);
  await press('Resume Submission');
  expect(apiClient.received(START)).toMatchObject([
    { unfinishedSubmissionId: null },
    { unfinishedSubmissionId: begun.submission[0]?.id },
  ]);
});

test.each([
  { failure: new Error('Category not found'), says: /call-1/, button: 'Go Back' },
  { failure: new Error('Offline'), says: /./, button: 'Retry' },
])('a call that does not come offers "$button"', async ({ failure, says, button }) => {
  open({ call: failure });
  await wait(100);
  expect(screen.getByRole('button', { name: button })).toBeTruthy();
  expect(screen.getAllByText(says).length).toBeGreaterThan(0);
});

test.each([
  { what: 'is open', dates: {}, label: 'Start Submission', count: 2 },
  { what: 'opens later', dates: { openDate: Date.now() + 90_000_000 }, label: 'Opens Soon', count: 2 },
  { what: 'takes no submissions', dates: { listingOnly: true }, label: /Submission|Soon/, count: 0 },
])('the button at the top and the one in reach say the same of a call that $what', async (row) => {
  const answer = detailed();
  open({
    call: { submissionCategory: answer.submissionCategory.map((call) => ({ ...call, ...row.dates })) },
  });
  await wait(100);
  expect(screen.queryAllByText(row.label)).toHaveLength(row.count);
});
