import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Attachment } from '@/ui/media/attachments';

import { createJobPost } from '../../../../test/jobPosts';
import { PretendApi } from '../../../../test/PretendApi';
import { saveJobPostAnswer } from './saveJobPostAnswer';

const GET = 'GET /v2/job-posts/roof';
const UPDATE = 'POST /v2/job-posts/roof/full-update';
const file = (id: number, uuid: string) => ({ id, uuid }) as Attachment;
const upload = (uuid: string) => ({ uuid, extension: 'pdf', originalFileName: `${uuid}.pdf` });

function setUp() {
  const store = createStore(getEmptyStoreState());
  const apiClient = new PretendApi().on(GET, { jobPost: [createJobPost()] }).on(UPDATE, {});
  const save = (answer: object) => saveJobPostAnswer(apiClient, store, { ...answer, jobPostSlug: 'roof' });
  return { apiClient, save, getPost: () => store.getState().jobPostsBySlug?.roof };
}

test('an answer leaves the others as they are by then, also those on their way', async () => {
  const { apiClient, save, getPost } = setUp();
  let stored = createJobPost({ timeline: 'within_30_days' }); // changed on another device
  apiClient.on(GET, () => ({ jobPost: [stored] }));
  apiClient.on(UPDATE, () => {
    stored = { ...stored, ...(apiClient.received(UPDATE).at(-1) as object) };
    return {};
  });
  await Promise.all([save({ updates: { jobType: 'lookbook' } }), save({ genres: ['beauty'] })]);
  const all = { jobType: 'lookbook', timeline: 'within_30_days', contentCategorySlugs: ['beauty'] };
  expect(stored).toMatchObject(all);
  expect(getPost()).toMatchObject(all);
});

test('a save whose answer was lost is repeated without its files, and takes away only what the member did', async () => {
  const { apiClient, save } = setUp();
  const have = (...attachments: Attachment[]) =>
    apiClient.on(GET, { jobPost: [createJobPost({ attachments })] });
  have(file(1, 'old'), file(2, 'older'), file(3, 'from elsewhere'));
  apiClient.on(UPDATE, new Error('lost'));
  const files = { uploads: [upload('x'), upload('y')], removedUuids: ['older'] };
  await expect(save({ files })).rejects.toThrow('lost');

  have(file(1, 'old'), file(3, 'from elsewhere'), file(4, 'x'), file(5, 'y'));
  apiClient.on(UPDATE, {});
  await save({ files: { uploads: [upload('y'), upload('z')], removedUuids: ['older', 'x'] } });
  expect(apiClient.received(UPDATE)).toMatchObject([
    { attachmentUploads: [{ uuid: 'x' }, { uuid: 'y' }], attachmentsToRemove: [2] },
    { attachmentUploads: [{ uuid: 'z' }], attachmentsToRemove: [4] },
  ]);
});
