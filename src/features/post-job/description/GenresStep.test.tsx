import { fireEvent, screen } from '@testing-library/react';

import { wait } from '../../../../test/drag';
import { createJobPost } from '../../../../test/jobPosts';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { GenresStep } from './GenresStep';

test('genres that take long hold nobody up', async () => {
  vi.useFakeTimers();
  const onUpdate = vi.fn();
  const data = createJobPost({ contentCategorySlugs: [] });
  renderInApp(
    <GenresStep
      account={createSession()}
      editorSession={createSession()}
      jobPostFetcher={{ req: { loading: false, error: null, data }, refresh: async () => {} }}
      loading={false}
      onUpdate={onUpdate}
    />,
    { apiClient: new PretendApi().on('GET /v2/content-categories/top', createDelayedAnswer().answer) },
  );
  await wait(1900);
  fireEvent.click(screen.getByText('Continue'));
  expect(onUpdate).not.toHaveBeenCalled();
  await wait(200);
  fireEvent.click(screen.getByText('Continue'));
  expect(onUpdate).toHaveBeenCalledTimes(1);
});
