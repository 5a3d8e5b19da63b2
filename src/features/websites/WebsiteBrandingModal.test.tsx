import { fireEvent, screen, waitFor } from '@testing-library/react';

import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { WebsiteBrandingModal } from './WebsiteBrandingModal';
import type { WebsiteSettingsRecord } from './websiteSettings';

const LOOK = 'POST /v2/websites/by-slug/ana/template-settings';
const settings = {
  template: 'minimalist',
  color1: '#fffd52',
  bookingLabel: 'hireMe',
  showPelgraBranding: true,
} as WebsiteSettingsRecord;

test('a website drops our name, and its button says something else', async () => {
  const latest = { ...settings, template: 'elegant', color1: '#fffd52' }; // changed since it was loaded
  const api = new PretendApi()
    .on('GET /v2/websites/by-slug/ana', { websiteSettings: [latest] })
    .on(LOOK, new Error('offline'));
  const [refresh, onClose] = [vi.fn(), vi.fn()];
  renderInApp(
    <WebsiteBrandingModal
      onClose={onClose}
      refresh={refresh}
      session={createSession()}
      settings={settings}
    />,
    { apiClient: api },
  );
  fireEvent.click(screen.getByText('Hide Pelgra branding'));
  fireEvent.click(screen.getByText('Book Me'));
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(api.received(LOOK)).toHaveLength(1));
  expect(refresh).not.toHaveBeenCalled();

  api.on(LOOK, {}); // the form is still there, with what was chosen
  await waitFor(() => {
    fireEvent.click(screen.getByRole('button', { name: 'Save' }));
    expect(onClose).toHaveBeenCalled();
  });
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(api.received(LOOK).at(-1)).toMatchObject({
    template: 'elegant',
    color1: '#f8f4f0', // which the template has
    showPelgraBranding: false,
    bookingLabel: null,
  });
});
