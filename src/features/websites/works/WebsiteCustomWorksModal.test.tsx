import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { WebsiteCustomWorksModal } from './WebsiteCustomWorksModal';

const works = [createWork({ id: 1 }), createWork({ id: 2 })];

function show(chosen: typeof works) {
  const api = new PretendApi()
    .on('GET /v2/websites/by-slug/ana/works', { work: chosen })
    .on('GET /v2/profiles/ana/hot-works', { work: works })
    .on('DELETE /v2/websites/5/works/1', {})
    .on('POST /v2/websites/5/reorder-works', {});
  const onClose = vi.fn();
  renderInApp(<WebsiteCustomWorksModal forProfile={ana} onClose={onClose} websiteId={5} />, {
    apiClient: api,
  });
  return { api, onClose };
}

test('who has picked nothing yet picks at once, or leaves', async () => {
  const { onClose } = show([]);
  await waitFor(() => expect(screen.getAllByRole('checkbox')).toHaveLength(2));
  fireEvent.click(screen.getAllByRole('button', { name: 'Cancel' }).at(-1)!);
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
});

test('a work that is removed leaves the website with the rest', async () => {
  const { api, onClose } = show(works);
  const save = await screen.findByRole('button', { name: 'Save' });
  expect(save.getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(await screen.findByRole('button', { name: 'Remove, Photo 1' }));
  fireEvent.click(save);
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(api.received('POST /v2/websites/5/reorder-works')).toEqual([{ ids: [2] }]);
  expect(api.received('DELETE /v2/websites/5/works/1')).toHaveLength(1);
});
