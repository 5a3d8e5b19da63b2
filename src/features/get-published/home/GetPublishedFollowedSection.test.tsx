import { screen } from '@testing-library/react';

import { change } from '@/core/requests/changes';

import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { GetPublishedFollowedSection } from './GetPublishedFollowedSection';

test('a publisher that the member has just followed joins the others', async () => {
  const path = 'GET /v2/submission-categories/followed-publishers/ana';
  const apiClient = new PretendApi().on(path, { profile: [] });
  renderInApp(<GetPublishedFollowedSection paddingLeft={0} refreshKey="1" />, { apiClient });
  await screen.findByRole('button', { name: 'Suggested for you' });

  apiClient.on(path, { profile: [vela] });
  await change(`follow/${vela.id}`, async () => {});
  await screen.findByRole('link', { name: 'Vela' });
});
