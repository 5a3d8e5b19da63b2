import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { WebsitePreviewContent } from './WebsitePreviewContent';

const WEBSITE = '/v2/websites/by-slug/ana';

function show(router = {}) {
  const api = new PretendApi()
    .on(`GET ${WEBSITE}`, { websiteSettings: [], websiteLink: [] })
    .on(`POST ${WEBSITE}/set-enabled`, {})
    .on(`POST ${WEBSITE}/set-bio-links-enabled`, {})
    .on(`POST ${WEBSITE}/template-settings`, {});
  const navigate = vi.fn();
  renderInApp(
    <WebsitePreviewContent onClose={() => {}} profile={ana} publicWorkCount={3} refreshSession={() => {}} />,
    { apiClient: api, router: { navigate, ...router } },
  );
  return { api, navigate };
}

test('a member without a website puts the one online that they designed', async () => {
  const { api, navigate } = show();
  fireEvent.click(await screen.findByRole('radio', { name: 'Yellow' }));
  fireEvent.click(screen.getByRole('radio', { name: 'Elegant' })); // has no yellow
  fireEvent.click(screen.getByRole('button', { name: 'Publish' }));

  await waitFor(() => expect(navigate).toHaveBeenCalled());
  expect(navigate.mock.calls).toMatchObject([
    [{ routeName: 'settings-detail', params: { slug: 'ana', section: 'website' } }],
  ]);
  expect(api.received(`POST ${WEBSITE}/set-enabled`)).toEqual([{ enabled: true }]);
  expect(api.received(`POST ${WEBSITE}/template-settings`)).toMatchObject([
    { template: 'elegant', color1: '#f8f4f0', workSort: 'top', showPelgraBranding: true },
  ]);
});

test('what fails half-way is told, and can be tried again', async () => {
  const { api, navigate } = show();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  api.on(`POST ${WEBSITE}/set-bio-links-enabled`, new Error('offline'));
  const publish = await screen.findByRole('button', { name: 'Publish' });
  fireEvent.click(publish);

  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(api.received(`POST ${WEBSITE}/template-settings`)).toEqual([]);
  expect(navigate).not.toHaveBeenCalled();

  api.on(`POST ${WEBSITE}/set-bio-links-enabled`, {});
  fireEvent.click(publish);
  await waitFor(() => expect(navigate).toHaveBeenCalled());
});

test('who has left before the website is online stays where they are', async () => {
  const { api, navigate } = show({ isFocused: () => false });
  fireEvent.click(await screen.findByRole('button', { name: 'Publish' }));
  await waitFor(() => expect(api.received(`POST ${WEBSITE}/template-settings`)).toHaveLength(1));
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Publish' }).getAttribute('aria-disabled')).not.toBe('true'),
  );
  expect(navigate).not.toHaveBeenCalled();
});
