import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createCall } from '../../../test/orgs';
import { PretendApi } from '../../../test/PretendApi';
import { press } from '../../../test/renderForVisitor';
import { renderInApp } from '../../../test/renderInApp';
import { CallForWorkQuickEditModal } from './CallForWorkQuickEditModal';

test('a new caption and a new tag leave what a colleague has corrected meanwhile', async () => {
  const SAVE = 'POST /v2/submission-categories/5/quick-edit';
  const shared = createCall({ id: 5, title: 'Dusk', boost: 0 });
  const call = { ...shared, ownerBoost: 2 }; // not every answer tells it
  const stored = { ...shared, title: 'At Dusk', genres: ['men'], adminTags: ['press'] };
  const apiClient = new PretendApi()
    .on('GET /v2/submission-categories/admin/5', { submissionCategory: [stored] })
    .on(SAVE, { submissionCategory: [stored] });
  const onSave = vi.fn();
  const draw = (category: typeof call) => (
    <CallForWorkQuickEditModal category={category} onClose={() => {}} onSaveCategory={onSave} />
  );
  const { rerender } = renderInApp(draw(call), { apiClient });
  const caption = screen.getByPlaceholderText('Example caption');
  await act(async () => void fireEvent.change(caption, { target: { value: 'Only at night' } }));
  const tags = screen.getByPlaceholderText('foo, bar-baz');
  await act(async () => void fireEvent.change(tags, { target: { value: 'cover' } }));
  rerender(draw({ ...call, ...stored })); // the page below reads it again
  await press('Save');
  await waitFor(() => expect(onSave).toHaveBeenCalled());
  expect(apiClient.received(SAVE)).toMatchObject([
    {
      adminCaption: 'Only at night',
      adminTags: 'press, cover',
      title: 'At Dusk',
      genres: 'men',
      boost: 1,
      ownerBoost: 2,
    },
  ]);
});
