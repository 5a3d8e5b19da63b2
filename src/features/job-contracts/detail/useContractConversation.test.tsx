import { act } from '@testing-library/react';

import type { JobContract } from '@/domain/jobs/jobContract';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { useContractConversation } from './useContractConversation';

const ben = { ...ana, id: 8, slug: 'ben', fullName: 'Ben Ode' };
const contract = { id: 7, applicantProfile: ana } as JobContract;
const TALK = 'POST /v2/profiles/ana/conversations/by-slug/ben';

test.each([
  { who: 'the applicant', viewerId: ana.id, isChatOpen: false, asks: 1 },
  { who: 'staff who look at the application', viewerId: 90, isChatOpen: false, asks: 0 },
  { who: 'staff who want to read the chat', viewerId: 90, isChatOpen: true, asks: 1 },
])('$who: $asks conversations are opened', async ({ viewerId, isChatOpen, asks }) => {
  const apiClient = new PretendApi().on(TALK, { conversation: [{ id: 3, participants: [] }] });
  function Probe() {
    useContractConversation({ contract, isClient: true, own: ana, other: ben, isChatOpen });
    return null;
  }
  renderInApp(<Probe />, {
    apiClient,
    session: createSession({ id: viewerId, securityLevel: 50 }),
    route: { name: 'job-contract-detail' },
    router: {},
  });
  await act(async () => {});
  expect(apiClient.received(TALK)).toHaveLength(asks);
});
