import { fireEvent, screen } from '@testing-library/react';

import type { Submission } from '@/domain/submissions/submission';

import { ana, createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { SubmissionDisplay } from './SubmissionDisplay';

const ben = { ...ana, id: 8, slug: 'ben' };
const own = { routeName: 'submission', params: { slug: 'ana', submissionId: 31 } };
const dashboard = { routeName: 'submission-admin', params: { slug: 'vela', submissionId: 31 } };

test.each([
  { who: 'who submitted it', submitter: ana, detail: {}, leadsTo: own },
  { who: 'who is only credited', submitter: ben, detail: {}, leadsTo: null },
  {
    who: 'the magazine',
    submitter: ben,
    detail: { managedReps: [{ managedProfile: vela } as never] },
    leadsTo: dashboard,
  },
  { who: 'our team', submitter: ben, detail: {}, securityLevel: 35, leadsTo: dashboard },
])('a submission leads $who to $leadsTo.routeName', ({ submitter, detail, securityLevel, leadsTo }) => {
  const navigate = vi.fn();
  const session = { ...createSession(securityLevel ? { securityLevel } : {}), detail };
  const category = { title: 'Small Rooms', owner: vela };
  const submission = { id: 31, title: 'Salt', submitter, category } as unknown as Submission;
  renderInApp(<SubmissionDisplay color="#fff" session={session} size={12} submission={submission} />, {
    session,
    router: { navigate },
  });
  fireEvent.click(screen.getByText('Salt - Small Rooms'));
  expect(navigate.mock.calls).toEqual(leadsTo ? [[expect.objectContaining(leadsTo)]] : []);
});
