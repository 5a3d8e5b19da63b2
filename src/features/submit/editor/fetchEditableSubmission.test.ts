import type { SubmissionAttachment } from '@/domain/submissions/submission';
import { openSubmissionAttachments } from '@/domain/submissions/submissionAttachments';

import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { createSubmission } from '../../../../test/submissions';
import { fetchEditableSubmission } from './fetchEditableSubmission';

const release = { id: 501, filename: 'release.pdf' } as SubmissionAttachment;
const picked = {
  type: 'dropbox',
  file: { name: 'release.pdf', link: 'https://x.test/1', bytes: 1 },
} as const;

test('a document that was taken out elsewhere is gone, one that has just arrived is not', async () => {
  const answer = createDelayedAnswer();
  const apiClient = new PretendApi()
    .on('GET /v2/submissions/77/detail', answer.answer)
    .on('POST /v2/submissions/77/attachment-url', { submissionAttachment: [release] });
  const openEditor = async () => {
    const { attachments } = await fetchEditableSubmission(apiClient, { submissionId: 77 });
    const options = { submissionId: 77, forProfileSlug: 'ana', initialAttachments: attachments };
    return openSubmissionAttachments(apiClient, options);
  };
  const read = { submission: [createSubmission()] }; // knows of no document

  const opening = openEditor();
  await vi.waitFor(() => expect(apiClient.requests).toHaveLength(1));
  const { onAddThirdPartyAttachments } = openSubmissionAttachments(apiClient, {
    submissionId: 77,
    forProfileSlug: 'ana',
    initialAttachments: [],
  });
  await onAddThirdPartyAttachments([picked], 'otherDoc');
  answer.resolve(read);
  expect((await opening).getItems()).toMatchObject([{ attachment: release }]);

  apiClient.on('GET /v2/submissions/77/detail', read);
  expect((await openEditor()).getItems()).toEqual([]);
});
