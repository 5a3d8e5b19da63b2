import { act, screen } from '@testing-library/react';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { archiveSubmission } from '../archiveSubmission';
import { useSubmissionListFetcher } from './useSubmissionListFetcher';

vi.mock('@/core/push/realtime', () => ({ subscribeToInAppNotifications: () => () => {} }));

const LIST = 'GET /v2/profiles/ana/submissions';
const PAGE_SIZE = 20;

function Titles() {
  const filters = { search: null, status: null, archived: null };
  const { req } = useSubmissionListFetcher({ ...filters, slug: 'ana', viewerId: createSession().profile.id });
  return (
    <ul>
      {req.data?.map(({ id, title }) => (
        <li key={id}>{title}</li>
      ))}
    </ul>
  );
}

test('the last submission of the first page leaves the list when it is archived after news of another', async () => {
  const story = (id: number, dateLastActivity = 1000 - id) =>
    createSubmission({ id, title: `Story ${id}`, submitter: ana, dateLastActivity });
  let stored = Array.from({ length: 25 }, (_, index) => story(index + 1));
  const apiClient = new PretendApi();
  apiClient.on(LIST, () => {
    const offset = Number(apiClient.asked(LIST).at(-1)!.offset);
    return { submission: stored.slice(offset, offset + PAGE_SIZE) };
  });
  renderInApp(<Titles />, { apiClient });
  await screen.findByText('Story 20');

  stored = [story(25, 2000), ...stored.slice(0, 19), ...stored.slice(20, 24)];
  apiClient.on('POST /v2/submissions/20/archive', {});
  await act(() => archiveSubmission(apiClient, 20));
  await screen.findByText('Story 25');
  expect(screen.queryByText('Story 20')).toBeNull();
});
