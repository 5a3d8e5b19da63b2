import { fireEvent, screen } from '@testing-library/react';

import type { ProfileDetail } from '@/domain/profile/profile';

import { wait } from '../../../../test/drag';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { SubmissionReceivedScreen } from './SubmissionReceivedScreen';

const DETAIL = 'GET /v2/submissions/77/detail';
const PREFERENCES = 'POST /v2/profiles/ana/service-offering-preferences';
const settled: ProfileDetail = { paidProjects: true, unpaidCollaborations: false, publicWorkCount: 3 };

async function open({ detail = settled, slug = 'my', apiClient = new PretendApi() } = {}) {
  vi.useFakeTimers();
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 390, 800));
  const moves: string[] = [];
  renderInApp(<SubmissionReceivedScreen />, {
    apiClient,
    session: { ...createSession(), detail },
    route: { name: 'submission-received', params: { slug, submissionId: '77' } },
    router: { navigate: ({ routeName, params }) => moves.push(`${routeName} ${JSON.stringify(params)}`) },
  });
  await wait(3000);
  return moves;
}

test('the work was sent, even where its record can’t be loaded any more', async () => {
  const answer = createDelayedAnswer();
  const moves = await open({ apiClient: new PretendApi().on(DETAIL, answer.answer) });
  expect(screen.queryByText('Submission Sent')).toBeNull();
  answer.reject(new Error('offline'));
  await wait(3000);
  expect(screen.getByText('Submission Sent')).toBeTruthy();
  fireEvent.click(screen.getByText('View submission'));
  expect(moves).toEqual([expect.stringMatching(/^inbox .*"slug":"ana".*/)]);
});

test('who has not said which work they look for says it here, and then sees another step', async () => {
  const detail = { ...settled, unpaidCollaborations: null };
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana', { profile: [{ ...createSession().profile, detail }] })
    .on('GET /v2/profiles/ana/service-offerings', { profileServiceOffering: [] })
    .on(PREFERENCES, {});
  await open({ detail, apiClient });
  fireEvent.click(screen.getByRole('button', { name: 'Set Your Preferences' }));
  await wait(500);
  fireEvent.click(screen.getByRole('switch', { name: 'Paid Projects' }));
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await wait(1000);
  expect(apiClient.received(PREFERENCES)).toEqual([{ paidProjects: false, unpaidCollaborations: false }]);
  expect(screen.queryByText('Get Hired')).toBeNull();
  expect(screen.getByText(/^(Grow your following|Make connections)/)).toBeTruthy();
});
