import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { StaffLevel } from '@/core/vocabulary/enums';

import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { tides } from '../../../../test/publications';
import { press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { takesTouches } from '../../../../test/takesTouches';
import { EditPublicationScreen } from './EditPublicationScreen';

const config = vi.hoisted(() => ({ stage: 'staging' }));
vi.mock('@/core/settings/config', async (importOriginal) => {
  const original = await importOriginal<typeof import('@/core/settings/config')>();
  return { ...original, config: Object.setPrototypeOf(config, original.config) as object };
});

const SAVE = 'POST /v2/publications/vela/tides';

function openForm(securityLevel: number) {
  const apiClient = new PretendApi()
    .on('GET /v2/publications/vela/tides', { publication: [tides] })
    .on(SAVE, { publication: [{ ...tides, slug: 'low-tides' }] });
  const navigate = vi.fn();
  renderInApp(<EditPublicationScreen />, {
    apiClient,
    session: createSession({ securityLevel }),
    route: { name: 'edit-publication', params: { orgSlug: 'vela', pubSlug: 'tides' } },
    router: { navigate },
  });
  return { apiClient, navigate };
}

const writeTitle = async (title: string) => {
  const field = await screen.findByPlaceholderText('Enter a title');
  await act(async () => void fireEvent.change(field, { target: { value: title } }));
};

test('staff renames an issue; what another kind does not show stays', async () => {
  const { apiClient, navigate } = openForm(StaffLevel);
  await writeTitle('');
  await press('Save');
  expect(apiClient.received(SAVE)).toEqual([]);

  await writeTitle('Low Tides');
  const shop = screen.getByPlaceholderText('Where to buy the issue online');
  await act(async () => void fireEvent.change(shop, { target: { value: 'in our shop' } }));
  await press('Save');
  expect(apiClient.received(SAVE)).toEqual([]); // that is no address; nobody asks for one on Instagram
  await press('Instagram');
  await press('Save');
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith({
      routeName: 'publication-detail',
      params: { orgSlug: 'vela', pubSlug: 'low-tides' },
    }),
  );
  expect(apiClient.received(SAVE)).toMatchObject([
    {
      title: 'Low Tides',
      publicationType: 'instagram',
      publicationUrl: tides.publicationUrl,
      releaseDate: tides.releaseDate,
      description: null,
    },
  ]);
});

test('nobody writes on in an issue that is being saved: it would be lost', async () => {
  const { apiClient } = openForm(StaffLevel);
  apiClient.on(SAVE, createDelayedAnswer().answer);
  await writeTitle('Low Tides');
  const title = screen.getByPlaceholderText('Enter a title');
  act(() => title.focus());
  await press('Save');
  expect([document.activeElement === title, takesTouches(title)]).toEqual([false, false]);
});

test('an editor hears that only staff may', async () => {
  openForm(30);
  await screen.findByText('Your account does not give access to this.');
  expect(screen.queryByText('Save')).toBeNull();
});

test('members don’t get publications yet', () => {
  config.stage = 'production';
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => openForm(StaffLevel)).toThrow('Not allowed');
});
