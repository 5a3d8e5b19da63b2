import { fireEvent, screen } from '@testing-library/react';

import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { AddToRosterButton } from './AddToRosterButton';

const agency: Profile = { ...ana, slug: 'tallis' };
const ben: Profile = { ...ana, id: 8, slug: 'ben' };

test.each([
  { who: 'has no agency so far', entry: { agencyProfile: [] } },
  { who: 'names it as theirs already', entry: { agencyProfile: [{ reviewStatus: 'unverified' }] } },
])('an agency takes on a model who $who', async ({ entry }) => {
  const api = new PretendApi()
    .on('GET /v2/agency/tallis/profiles/ben', entry)
    .on('POST /v2/agency/tallis/profiles/add/ben', {});
  renderInApp(<AddToRosterButton agency={agency} profile={ben} />, { apiClient: api });

  fireEvent.click(await screen.findByRole('button', { name: 'Add to Roster' }));
  await screen.findByText('Add Ana Prado to your roster of talent?');
  api.on('GET /v2/agency/tallis/profiles/ben', { agencyProfile: [{ reviewStatus: 'verified' }] });
  fireEvent.click(screen.getAllByRole('button', { name: 'Add to Roster' }).at(-1)!);
  await screen.findByText('Added to Roster');
});
