import { screen } from '@testing-library/react';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createCredit, createWork } from '../../../../test/works';
import { ProfileSuggestedFollows } from './ProfileSuggestedFollows';

test('the team of a profile is suggested, also where its page shows the newest photos', async () => {
  const [iris, freya] = [
    { ...ana, id: 11, slug: 'iris', fullName: 'Iris Lund' },
    { ...ana, id: 12, slug: 'freya', fullName: 'Freya Holm' },
  ];
  const credits = [iris, freya].map((creditedProfile) => createCredit({ creditedProfile }));
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/iris/hot-works', { work: [createWork({ credits })] })
    .on('GET /v2/works/content-categories/top', { contentCategoryWithTrendCount: [] });
  renderInApp(<ProfileSuggestedFollows profile={iris} />, { apiClient });
  await screen.findByText('Freya Holm');
});
