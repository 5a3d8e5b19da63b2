import { fireEvent, screen } from '@testing-library/react';

import * as uploads from '@/domain/messages/attachmentUploads';

import { wait } from '../../../../test/drag';
import { createJobPost } from '../../../../test/jobPosts';
import { createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { DescriptionStep } from './DescriptionStep';

vi.mock('@/domain/messages/attachmentUploads', { spy: true });

function open() {
  vi.useFakeTimers();
  const onUpdate = vi.fn();
  const data = createJobPost({ description: ' A roof. ' });
  renderInApp(
    <DescriptionStep
      account={createSession()}
      editorSession={createSession()}
      jobPostFetcher={{ req: { loading: false, error: null, data }, refresh: async () => {} }}
      loading={false}
      onUpdate={onUpdate}
    />,
  );
  const field = screen.getByRole('textbox');
  return { onUpdate, write: (value: string) => fireEvent.change(field, { target: { value } }) };
}

test('a file that did not arrive keeps the text on the page', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.mocked(uploads.getAttachmentUploads).mockRejectedValueOnce(new Error('lost'));
  const { onUpdate, write } = open();
  write('A roof with a view.');
  fireEvent.click(screen.getByText('Save for Later'));
  await wait(50);
  expect(screen.getByText('An error occurred while saving your post. Please try again.')).toBeTruthy();
  expect(onUpdate).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText('Continue'));
  await wait(50);
  expect(onUpdate.mock.calls).toMatchObject([
    [{ updates: { description: 'A roof with a view.' }, saveForLater: false }],
  ]);
});

test('what is written while a film is on its way is saved with the rest', async () => {
  let endUpload = () => {};
  const film = new Promise<[]>((resolve) => (endUpload = () => resolve([])));
  vi.mocked(uploads.getAttachmentUploads).mockReturnValueOnce(film);
  const { onUpdate, write } = open();
  fireEvent.click(screen.getByText('Save for Later'));
  await wait(50);
  write('A roof, and breakfast.');
  endUpload();
  await wait(50);
  expect(onUpdate.mock.calls).toMatchObject([[{ updates: { description: 'A roof, and breakfast.' } }]]);
});
