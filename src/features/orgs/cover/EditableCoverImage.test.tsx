import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';

import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { EditableCoverImage } from './EditableCoverImage';

const WORK = 'GET /v2/works/by-hero-uuid/sea';
const MARK = 'POST /v2/works/sea-work/sensitive-content';
const REMOVE = 'POST /v2/uploads/remove-profile-hero';

function render(heroUuid: string | null) {
  const work = createWork({ slug: 'sea-work', hasSensitiveContent: false });
  const apiClient = new PretendApi()
    .on(WORK, { work: [work] })
    .on(MARK, {})
    .on(REMOVE, new Error('offline'));
  const onSave = vi.fn();
  renderInApp(<EditableCoverImage onSave={onSave} profile={{ ...vela, heroUuid }} />, { apiClient });
  return {
    apiClient,
    onSave,
    markWork: () => apiClient.on(WORK, { work: [{ ...work, hasSensitiveContent: true }] }),
  };
}

test('an organisation marks its cover as sensitive', async () => {
  const { apiClient, markWork } = render('sea');
  const toggle = await screen.findByText('Mark as Sensitive Content');
  markWork();
  await act(async () => void fireEvent.click(toggle));
  expect(apiClient.received(MARK)).toEqual([{ hasSensitiveContent: true }]);
  expect(await screen.findByText('Marked as sensitive content')).toBeTruthy();
});

test('a cover that could not be removed can be removed again', async () => {
  const { apiClient, onSave } = render('sea');
  const confirm = async () => {
    const dialog = within(await screen.findByRole('dialog'));
    await act(async () => void fireEvent.click(dialog.getByRole('button', { name: 'Remove Cover Image' })));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  };
  fireEvent.click(screen.getByText('Remove Cover Image'));
  await confirm();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(onSave).not.toHaveBeenCalled();

  apiClient.on(REMOVE, {});
  fireEvent.click(retry);
  await confirm();
  expect(onSave).toHaveBeenCalledOnce();
});

test('without a cover there is nothing to mark or to remove', async () => {
  const { apiClient } = render(null);
  await act(async () => {});
  expect(screen.getByText('Upload Cover Image')).toBeTruthy();
  expect(screen.queryByText('Remove Cover Image')).toBeNull();
  expect(apiClient.requests).toEqual([]);
});
