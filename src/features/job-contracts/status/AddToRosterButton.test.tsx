import { fireEvent, screen } from '@testing-library/react';

import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { AddToRosterButton } from './AddToRosterButton';

const agency: Profile = { ...ana, slug: 'tallis' };
const ben: Profile = { ...ana, id: 8, slug: 'ben' };

test('an agency takes on a model who has none so far', async () => {
  const api = new PretendApi()
    .on('GET /v2/profiles/ben', { profile: [{ ...ben, detail: {} }] })
    .on('POST /v2/agency/tallis/profiles/add/ben', {});
  renderInApp(<AddToRosterButton agency={agency} profile={ben} />, { apiClient: api });

  fireEvent.click(await screen.findByRole('button', { name: 'Add to Roster' }));
  await screen.findByText('Add Ana Prado to your roster of talent?');
  fireEvent.click(screen.getAllByRole('button', { name: 'Add to Roster' }).at(-1)!);
  await screen.findByText('Added to Roster');
});
