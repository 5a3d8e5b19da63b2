import { renderHook } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { JobPost } from '@/features/jobs/jobPost';
import { addJobPostToStoreState } from '@/features/jobs/jobPostStore';
import type { Attachment } from '@/ui/media/attachments';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useJobPostSave } from './useJobPostSave';

const UPDATE = 'POST /v2/job-posts/a/full-update';
const file = (id: number, uuid = `file ${id}`) => ({ id, uuid }) as Attachment;
const upload = (uuid: string) => ({ uuid, extension: 'pdf', originalFileName: `${uuid}.pdf` });

test('a save whose answer was lost is repeated without its files, and takes away only what the member did', async () => {
  const apiClient = new PretendApi().on(UPDATE, {});
  const store = createStore(getEmptyStoreState());
  const keep = (attachments: readonly Attachment[]) =>
    store.setState((state) =>
      addJobPostToStoreState(state, {
        slug: 'a',
        contentCategorySlugs: ['beauty'],
        attachments,
      } as unknown as JobPost),
    );
  keep([file(1), file(2), file(3)]);
  const readPost = vi.fn().mockRejectedValueOnce(new Error('lost'));
  const { result } = renderHook(() => useJobPostSave('a', readPost), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });

  const initialAttachments = [file(1), file(2)]; // the third came from elsewhere
  const answer = {
    initialAttachments,
    attachments: [file(1)],
    attachmentUploads: [upload('x'), upload('y')],
  };
  await expect(result.current(answer)).rejects.toThrow('lost');
  readPost.mockImplementationOnce(async () => keep([file(1), file(3), file(4, 'x'), file(5, 'y')]));
  await result.current({ ...answer, attachmentUploads: [upload('y'), upload('z')] });

  expect(apiClient.received(UPDATE)).toMatchObject([
    { attachmentUploads: [{ uuid: 'x' }, { uuid: 'y' }], attachmentsToRemove: [2] },
    { attachmentUploads: [{ uuid: 'z' }], attachmentsToRemove: [4], contentCategorySlugs: ['beauty'] },
  ]);
});
