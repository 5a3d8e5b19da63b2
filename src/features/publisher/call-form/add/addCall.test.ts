import type { SubmissionCategory } from '@/features/calls/submissionCategory';

import { PretendApi } from '../../../../../test/PretendApi';
import { addCall } from './addCall';
import { getNewCall } from './newCall';

const ADD = 'POST /v2/submission-categories/admin/add';
const ADD_OPTION = 'POST /v2/submission-categories/50/pricing-options/add';
const COPY = 'POST /v2/pricing-options/copy-to-category';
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

const add = (apiClient: PretendApi, previousCategory: SubmissionCategory | null) =>
  addCall(apiClient, {
    values: getNewCall({ id: 9 }, previousCategory),
    title: ' Dawn ',
    previousCategory,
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
