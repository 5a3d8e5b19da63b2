import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ApprovedLevel, RejectedLevel } from '@/core/vocabulary/enums';

import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { createNetworkError } from '../../../test/renderForVisitor';
import { renderInApp } from '../../../test/renderInApp';
import { ProfileReviewStatusContent } from './ProfileReviewStatusContent';

test('a rejected profile that could not be handed in again can be sent once more', async () => {
  const SUBMIT = 'POST /v2/profiles/ana/submit-for-review';
  const apiClient = new PretendApi().on(SUBMIT, createNetworkError());
  const onRefresh = vi.fn();
  const profile = { ...ana, securityLevel: RejectedLevel };
  renderInApp(<ProfileReviewStatusContent onRefresh={onRefresh} profile={profile} />, { apiClient });
  fireEvent.click(screen.getByText('Resubmit for Review'));
  fireEvent.click(await screen.findByText('Resubmit'));
  const retry = await screen.findByText('Retry');
  expect(onRefresh).not.toHaveBeenCalled();

  apiClient.on(SUBMIT, {}).on('GET /v2/app-session', { session: [createSession()] });
  fireEvent.click(retry);
  await waitFor(() => expect(onRefresh).toHaveBeenCalledOnce());
  expect(apiClient.received(SUBMIT)).toHaveLength(2);
  expect(apiClient.asked('GET /v2/app-session')).toHaveLength(1); // or the feed would go on about an unfinished profile
});

test('nobody is asked whether to hand in a profile that has just been approved', async () => {
  const profile = { ...ana, securityLevel: RejectedLevel };
  const page = renderInApp(<ProfileReviewStatusContent profile={profile} />);
  fireEvent.click(screen.getByText('Resubmit for Review'));
  await screen.findByText('Resubmit');
  page.rerender(<ProfileReviewStatusContent profile={{ ...profile, securityLevel: ApprovedLevel }} />);
  await waitFor(() => expect(screen.queryByText('Resubmit')).toBeNull());
});
