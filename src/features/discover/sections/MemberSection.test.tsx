import { screen } from '@testing-library/react';

import { ana, createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { DiscoverBrandsAndAgenciesSection } from './DiscoverBrandsAndAgenciesSection';
import { DiscoverNewMembersSection } from './DiscoverNewMembersSection';

const iris = { ...ana, id: 11, slug: 'iris', fullName: 'Iris Lund' };
const blocked = { ...iris, id: 12, slug: 'freya', fullName: 'Freya Holm', blockStatus: 'blockedByViewer' };
const PAGE = { paddingLeft: 0, refreshKey: '1' };

test.each([
  { where: 'among the new members', section: <DiscoverNewMembersSection {...PAGE} /> },
  { where: 'among the businesses', section: <DiscoverBrandsAndAgenciesSection {...PAGE} /> },
])('nobody finds themselves, their own business or whom they blocked $where', async ({ section }) => {
  const found = [ana, vela, blocked, iris].map((profile, id) => ({ profile, works: [createWork({ id })] }));
  const apiClient = new PretendApi()
    .on('GET /v2/profile-search/new-members-with-work', { profileWithWork: found })
    .on('GET /v2/discover/top-profiles', { profileWithWork: found }, { total: 3 });
  const member = createSession();
  const managedReps = [{ id: 1, managedProfile: vela, title: 'Editor' }];
  const session = { ...member, detail: { ...member.detail, managedReps } };
  renderInApp(section, { apiClient, router: {}, session });
  await screen.findByRole('button', { name: /Iris Lund/ });
  expect(screen.queryByText(/Ana Prado|Vela|Freya Holm/)).toBeNull();
});
