import { fireEvent, screen } from '@testing-library/react';

import { ActionFeedbackItems } from '@/ui/dialogs/toasts';

import { PretendApi } from '../../../../test/PretendApi';
import { tides } from '../../../../test/publications';
import { press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import type { Publication } from '../publication';
import { PublicationPreviewBar } from './PublicationPreviewBar';

const DELETE = 'DELETE /v2/publications/4';
const draft: Publication = { ...tides, status: 'draft' };

test.each([
  { status: 'draft', says: 'The issue is deleted', deleted: 1 },
  { status: 'published', says: 'A colleague has published this issue in the meantime.', deleted: 0 },
])('"Discard" on an issue that is $status by now: $says', async ({ status, says, deleted }) => {
  const apiClient = new PretendApi()
    .on('GET /v2/publications/vela/tides', { publication: [{ ...draft, status }] })
    .on(DELETE, {});
  const replace = vi.fn();
  renderInApp(
    <>
      <PublicationPreviewBar onStartPublish={vi.fn()} publication={draft} />
      <ActionFeedbackItems />
    </>,
    { apiClient, router: { replace } },
  );
  fireEvent.click(screen.getByRole('button', { name: 'Discard' }));
  await press('Discard');
  await screen.findByText(says);
  expect(apiClient.received(DELETE)).toHaveLength(deleted);
  expect(replace).toHaveBeenCalledTimes(deleted);
});
