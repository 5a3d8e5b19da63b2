import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { LoggedInSession } from '@/core/session/session';
import * as paths from '@/navigation/paths/navigateToPath';

import { createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { takesTouches } from '../../../../test/takesTouches';
import { fetchOrCreateWebsiteSettings } from './fetchOrCreateWebsiteSettings';
import { ProSetupContent } from './ProSetupContent';

const ACCOUNT = 'GET /v2/profiles/ana/account';
const SLUG = 'POST /v2/profiles/ana/update-slug';

function show(session: LoggedInSession, params: object = {}) {
  const { slug } = session.profile;
  const api = new PretendApi()
    .on(`GET /v2/profiles/${slug}/account`, { session: [session] })
    .on(`POST /v2/profiles/${slug}/update-slug`, { profile: [session.profile] });
  const navigate = vi.fn();
  const openPath = vi.spyOn(paths, 'navigateToPath').mockImplementation(() => true);
  onTestFinished(() => openPath.mockRestore());
  renderInApp(<ProSetupContent />, {
    apiClient: api,
    session,
    route: { name: 'pro-setup', params },
    router: { navigate },
  });
  return { api, navigate, openPath };
}

test('a member chooses a username and goes on to the next step', async () => {
  const { api, navigate } = show(createSession(), { sourcePath: '/jobs' });
  const saving = createDelayedAnswer();
  api.on(SLUG, saving.answer);
  fireEvent.click(await screen.findByText('Save and Continue'));
  await act(async () => {});
  expect(takesTouches(screen.getByRole('textbox'))).toBe(false); // it can be chosen only once
  saving.resolve({ profile: [createSession().profile] });
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith({
      routeName: 'pro-setup',
      params: { sourcePath: '/jobs', step: 'button' },
    }),
  );
  expect(api.received(SLUG)).toEqual([{ newSlug: 'ana-prado' }]);
  expect(api.asked(ACCOUNT).length).toBeGreaterThan(0);
});

test('who chose one before is through', async () => {
  const session = createSession();
  const { openPath } = show({ ...session, account: { ...session.account, oldSlug: 'prado' } });
  fireEvent.click(await screen.findByText('Continue'));
  await waitFor(() => expect(openPath).toHaveBeenCalledWith('/my-profile'));
});

test('an organisation ends on its page, under its new name', async () => {
  const { openPath } = show(createSession(vela));
  expect(await screen.findByText('Choose a username')).toBeTruthy();
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Vela Press' } });
  fireEvent.click(screen.getByText('Save and Continue'));
  await waitFor(() => expect(openPath).toHaveBeenCalledWith('/my-org?slug=vela-press'));
});

test('a website that is not there yet is made, both pages in their order', async () => {
  const path = '/v2/websites/by-slug/ana';
  const settings = { id: 5, enabled: true };
  const api = new PretendApi().on(`GET ${path}`, {}).on(`POST ${path}/set-enabled`, {});
  api.on(`POST ${path}/set-bio-links-enabled`, () => {
    api.on(`GET ${path}`, { websiteSettings: [settings] });
    return {};
  });
  expect(await fetchOrCreateWebsiteSettings(api, { slug: 'ana' })).toEqual(settings);
  expect(api.requests.map(({ name }) => name.split('/').at(-1))).toEqual([
    'ana',
    'set-enabled',
    'set-bio-links-enabled',
    'ana',
  ]);
});
