import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { reportOpening } from '@/core/push/reconnect';
import type { Work } from '@/domain/works/work';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createCredit, createWork } from '../../../../test/works';
import { EditWorkContent, getEditingProfileSlug } from './EditWorkContent';

const vela = { ...ana, id: 20, slug: 'vela', profileType: 'organization' as const };
const rosa = { ...ana, id: 21, slug: 'rosa' };
const rep = (managedProfile: typeof ana) => ({ id: managedProfile.id, title: 'Owner', managedProfile });
const session = { ...createSession(), detail: { managedReps: [rep(vela), rep(rosa)] } };

test.each([
  {
    of: 'one with the copyright',
    credits: [
      { id: 1, creditedProfile: rosa },
      { id: 2, creditedProfile: vela, copyrightHolder: true },
    ],
    slug: 'vela',
  },
  {
    of: 'the first one',
    credits: [
      { id: 9, creditedProfile: vela },
      { id: 3, creditedProfile: rosa },
    ],
    slug: 'rosa',
  },
  { of: 'none that may edit', credits: [{ id: 1, creditedProfile: vela, canEditWork: false }], slug: 'ana' },
])('a work is edited for the profile that has a say on it: $of', ({ credits, slug }) => {
  expect(getEditingProfileSlug(session, { credits: credits.map(createCredit) })).toBe(slug);
});

/** Opens what can be said about the work, once it can be changed. */
async function openMore(apiClient: PretendApi, work: Work) {
  apiClient
    .on('GET /v2/profiles/ana/account', { session: [createSession()] })
    .on('GET /v2/profiles/ana/recent-collaborators', { collaborator: [] })
    .on('GET /v2/works/w1/get-or-process-metadata', { workMetadata: [{ processingStatus: 'pending' }] })
    .on('GET /v2/works/w1/metadata-assigned-categories', {});
  renderInApp(<EditWorkContent work={work} />, { apiClient, route: { name: 'edit-work' } });

  const analysis = 'GET /v2/works/w1/get-or-process-metadata';
  await waitFor(() => expect(apiClient.asked(analysis)).toHaveLength(1)); // from now on it can be edited
  fireEvent.click(screen.getByText('More'));
  return screen.getByLabelText<HTMLTextAreaElement>('Caption');
}

test('a caption is saved when its field is left, and says so', async () => {
  const work = createWork({ caption: 'Salt' });
  const apiClient = new PretendApi().on('POST /v2/works/w1', { work: [{ ...work, caption: 'Sea' }] });
  const caption = await openMore(apiClient, work);
  fireEvent.change(caption, { target: { value: 'Sea' } });
  fireEvent.blur(caption);
  await screen.findByText('Saved');
  await waitFor(() => expect(apiClient.received('POST /v2/works/w1')).toEqual([{ caption: 'Sea' }]));
});

test('who comes back goes on with the caption that they wrote elsewhere', async () => {
  const work = createWork({ caption: 'Salt' });
  const apiClient = new PretendApi();
  const UPDATE = 'POST /v2/works/w1';
  const read = () => ({
    work: [{ ...work, caption: 'Salt and sand', ...(apiClient.received(UPDATE).at(-1) as Partial<Work>) }],
  });
  apiClient.on('GET /v2/works/w1', read).on(UPDATE, read);
  const caption = await openMore(apiClient, work);
  const wardrobe = screen.getByLabelText<HTMLTextAreaElement>('Wardrobe Credits');
  fireEvent.change(wardrobe, { target: { value: 'Wo' } });
  act(() => reportOpening(true));
  await waitFor(() => expect(caption.value).toBe('Salt and sand'));
  expect(wardrobe.value).toBe('Wo'); // they are just writing it
});
