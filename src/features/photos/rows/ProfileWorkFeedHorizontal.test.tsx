import { screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';

import { comeBackOnline } from '../../../../test/comeBackOnline';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { ProfileWorkFeedHorizontal } from './ProfileWorkFeedHorizontal';

test('works that could not be loaded without a network come once it is back', async () => {
  const path = 'GET /v2/profiles/ana/latest-works';
  const apiClient = new PretendApi().on(path, new ApiError(undefined, undefined, { url: '' }));
  renderInApp(
    <ProfileWorkFeedHorizontal
      profileSecurityLevel={30}
      profileSlug="ana"
      profileSpecialtyName="Photographer"
      showDigitals={false}
      workHeight={150}
      workLimit={15}
      workType="latest"
    />,
    { apiClient },
  );
  await screen.findByLabelText('Something went wrong');
  apiClient.on(path, { work: [createWork()] });
  await comeBackOnline(() => screen.getByRole('button', { name: /^Love:/ }));
});
