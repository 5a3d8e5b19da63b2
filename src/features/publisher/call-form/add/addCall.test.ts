import { ApiError } from '@/core/api/ApiError';
import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { PretendApi } from '../../../../../test/PretendApi';
import { addCall } from './addCall';
import { getNewCall } from './newCall';

const ADD = 'POST /v2/submission-categories/admin/add';
const ADD_OPTION = 'POST /v2/submission-categories/50/pricing-options/add';
const COPY = 'POST /v2/pricing-options/copy-to-category';
const gone = new ApiError(undefined, { status: 'notFound' }, { url: '' });
const created = { id: 50, ownerId: 9, minImages: 2, maxImages: 8 };
const link = (id: number) => ({ categoryId: 50, pricingOption: { id } });
const previous = {
  id: 40,
  ownerId: 9,
  title: 'Dusk',
  medium: 'web',
  genres: ['men', 'portrait'],
  autoRejectDays: 0,
  publishedDate: 5,
  pricingOptions: [{ id: 1 }, { id: 2 }],
} as unknown as SubmissionCategory;

const add = (apiClient: PretendApi, previousCategory: SubmissionCategory | null, title = ' Dawn ') =>
  addCall(apiClient, {
    org: { id: 9, slug: 'vela' },
    values: getNewCall({ id: 9 }, previousCategory),
    title,
    previousCategory,
  });

beforeEach(() => {
  setUnsentOwner(7);
  dropAllUnsentOf(7);
});

test('the first call gets a free option', async () => {
  const api = new PretendApi()
    .on(ADD, { submissionCategory: [created] })
    .on(ADD_OPTION, { categoryPricingOption: [link(7)] });
  expect(await add(api, null)).toMatchObject({ id: 50, pricingOptions: [{ id: 7 }] });

  const [sent] = api.received(ADD);
  expect(sent).toMatchObject({ title: 'Dawn', ownerId: 9, genres: 'fashion', medium: 'print' });
  expect(sent).not.toHaveProperty('pricingOptions');
  expect(api.received(ADD_OPTION)).toMatchObject([
    { pricingOption: { title: 'Standard Submission', price: '0.00', minImages: 2 }, features: [] },
  ]);
});

test('the next call is like the last, and is a draft again', async () => {
  const api = new PretendApi()
    .on(ADD, { submissionCategory: [created] })
    .on(COPY, { categoryPricingOption: [link(8), link(9)] });
  expect(await add(api, previous)).toMatchObject({ pricingOptions: [{ id: 8 }, { id: 9 }] });
  expect(api.received(COPY)).toEqual([{ srcCatId: 40, dstCatId: 50 }]);
  expect(api.received(ADD)).toMatchObject([
    {
      id: 0,
      title: 'Dawn',
      genres: 'men, portrait',
      publishedDate: null,
      autoRejectDays: 14,
      expectedPublicationDate: null,
      expectedDaysUntilPublished: 7,
    },
  ]);
});

test('a listing takes no submissions, and needs no option', async () => {
  const api = new PretendApi().on(ADD, { submissionCategory: [{ ...created, listingOnly: true }] });
  await add(api, previous);
  expect(api.requests).toHaveLength(1);
});

test('a last call whose options are gone leaves the next one a free one, answered in its time', async () => {
  const api = new PretendApi()
    .on(ADD, { submissionCategory: [{ ...created, autoRejectDays: 30 }] })
    .on(COPY, {})
    .on(ADD_OPTION, { categoryPricingOption: [link(7)] });
  expect(await add(api, previous)).toMatchObject({ pricingOptions: [{ id: 7 }] });
  expect(api.received(ADD_OPTION)).toMatchObject([{ pricingOption: { decisionTimeframeHours: 30 * 24 } }]);
});

test('a second try finishes the call that the first one began', async () => {
  const draft = { ...created, title: 'Dawn' };
  const api = new PretendApi()
    .on(ADD, { submissionCategory: [draft] })
    .on(ADD_OPTION, new Error('Offline'))
    .on('POST /v2/submission-categories/admin/50/update', { submissionCategory: [draft] })
    .on('GET /v2/submission-categories/admin/50', { submissionCategory: [draft] });
  await expect(add(api, null)).rejects.toThrow('Offline');

  api.on(ADD_OPTION, { categoryPricingOption: [link(7)] });
  await add(api, null, 'Sunrise');
  expect(api.received(ADD)).toHaveLength(1);
  expect(api.received('POST /v2/submission-categories/admin/50/update')).toMatchObject([
    { id: 50, title: 'Sunrise' },
  ]);
  expect(api.received(ADD_OPTION)).toHaveLength(2);
});

test.each([
  { what: 'the call that a lost answer made is the one to go on with', isMade: true, added: 1 },
  { what: 'an older call of the same name is left alone', isMade: false, added: 2 },
])('$what', async ({ isMade, added }) => {
  const api = new PretendApi().on(ADD, new ApiError(undefined, undefined, { url: '' }));
  await expect(add(api, null)).rejects.toThrow();
  const { openDate } = api.received(ADD)[0] as SubmissionCategory;

  const detail = { lockOnAccept: false, copyrightOwnerOnly: true, wardrobeCreditsRequired: false };
  const older = { ...created, ...detail, id: 30, title: 'Dawn', slug: 'dawn', openDate: 5 };
  const own = { ...older, id: 50, slug: 'dawn-2', openDate };
  api
    .on('GET /v2/profiles/vela/submission-categories/dawn', { submissionCategory: [older] })
    .on('GET /v2/profiles/vela/submission-categories/dawn-2', isMade ? { submissionCategory: [own] } : gone)
    .on('GET /v2/profiles/vela/submission-categories/dawn-3', gone)
    .on(ADD, { submissionCategory: [created] })
    .on(ADD_OPTION, { categoryPricingOption: [link(7)] });
  expect(await add(api, null)).toMatchObject({ id: 50, pricingOptions: [{ id: 7 }] });
  expect(api.received(ADD)).toHaveLength(added);
});
