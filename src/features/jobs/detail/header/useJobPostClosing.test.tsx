import { fireEvent, screen, waitFor } from '@testing-library/react';

import { PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { useJobPostClosing } from './useJobPostClosing';

function CloseButton({ onRefresh }: { onRefresh: () => void }) {
  const { closePost } = useJobPostClosing({ slug: 'abc' }, onRefresh);
  return (
    <button onClick={() => void closePost()} type="button">
      End
    </button>
  );
}

test('a post that may be closed although nobody said so is read again', async () => {
  const onRefresh = vi.fn();
  const apiClient = new PretendApi().on('POST /v2/job-posts/abc/close-post', new Error('Connection reset'));
  renderInApp(<CloseButton onRefresh={onRefresh} />, { apiClient });
  fireEvent.click(screen.getByText('End'));
  fireEvent.click(await screen.findByRole('button', { name: 'Close Post' }));
  await screen.findByText('Unable to close post. Please try again.');
  await waitFor(() => expect(onRefresh).toHaveBeenCalledOnce());
});
