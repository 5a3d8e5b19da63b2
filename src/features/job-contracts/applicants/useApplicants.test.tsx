import { act, renderHook, waitFor } from '@testing-library/react';

import type { JobContract } from '@/domain/jobs/jobContract';
import { offerJobContractAsClient } from '@/domain/jobs/jobContractChangesApi';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { useContractSorting } from '../state/useContractSorting';
import { useJobContractFetcher } from '../useJobContractFetcher';
import { useApplicants } from './useApplicants';

const LIST = 'GET /v2/job-posts/roof/client-contracts';
const FILTERS = { tab: null, status: null, moderationStatus: 'approved', refreshKey: '' } as const;
const contract = {
  id: 7,
  status: 'proposed_by_applicant',
  clientStatus: 'undecided',
  version: 1,
  applicantProfile: ana,
} as JobContract;

function openApplicants() {
  const api = new PretendApi()
    .on(LIST, { jobContract: [contract] })
    .on('GET /v2/job-contracts/7', { jobContract: [contract] })
    .on('POST /v2/job-contracts/7/offer-as-client', {})
    .on('POST /v2/job-contracts/7/update-client-status', {});
  const { result } = renderHook(
    () => ({
      list: useApplicants({ jobPostSlug: 'roof', ...FILTERS }),
      page: useJobContractFetcher({ contractId: 7 }),
      sorting: useContractSorting(contract, 'application'),
    }),
    {
      wrapper: ({ children }) => (
        <AppProviders apiClient={api} session={createSession()}>
          {children}
        </AppProviders>
      ),
    },
  );
  return { api, result };
}

type App = ReturnType<typeof openApplicants>;

test.each([
  {
    name: 'who is shortlisted',
    changes: { clientStatus: 'shortlisted' },
    act: async ({ result }: App) => result.current.sorting.onShortlist(),
  },
  {
    name: 'who is offered the job',
    changes: { status: 'offered_by_client', version: 2 },
    async act({ api, result }: App) {
      await offerJobContractAsClient(api, { contractId: 7, expectedVersion: 1, changeLogNote: null });
      await result.current.page.refresh();
    },
  },
] as const)('$name while the list is read again on a slow line stays so', async ({ changes, ...step }) => {
  const app = openApplicants();
  const { api, result } = app;
  await waitFor(() => expect([result.current.list.req.data, result.current.page.data]).not.toContain(null));

  const slow = createDelayedAnswer();
  api.on(LIST, slow.answer).on('GET /v2/job-contracts/7', { jobContract: [{ ...contract, ...changes }] });
  act(() => void result.current.list.refresh());
  await act(() => step.act(app));
  await act(async () => slow.resolve({ jobContract: [contract] })); // as it stood before
  expect(result.current.list.req.data).toMatchObject([changes]);
});
