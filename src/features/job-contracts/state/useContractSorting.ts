import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { type TextKey, t } from '@/core/texts/translations';
import type { JobContractClientStatus } from '@/core/vocabulary/enums';
import type { JobContract } from '@/domain/jobs/jobContract';
import { getJobContractThing } from '@/domain/jobs/jobContractApi';
import { updateJobContractClientStatus } from '@/domain/jobs/jobContractChangesApi';
import { updateJobContractsByIdStoreState } from '@/domain/jobs/jobContractStore';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { tellFailure } from '@/ui/dialogs/tellFailure';

interface Sorting {
  readonly clientStatus: JobContractClientStatus;
  readonly toasts?: { readonly application: TextKey; readonly proposal: TextKey };
  readonly failure: TextKey;
}

const ARCHIVE: Sorting = {
  clientStatus: 'archived',
  toasts: { application: 'applicationArchived', proposal: 'proposalArchived' },
  failure: 'unableToArchiveProposal',
};
const SHORTLIST: Sorting = {
  clientStatus: 'shortlisted',
  toasts: { application: 'applicationShortlisted', proposal: 'proposalShortlisted' },
  failure: 'unableToShortlistProposal',
};
const UNDECIDE: Sorting = { clientStatus: 'undecided', failure: 'unableToMarkUndecided' };
const FILTER: Sorting = {
  clientStatus: 'filtered',
  toasts: { application: 'applicationWasFiltered', proposal: 'proposalWasFiltered' },
  failure: 'unableToMarkFiltered',
};
const UNFILTER: Sorting = {
  clientStatus: 'undecided',
  toasts: { application: 'applicationOutOfFiltered', proposal: 'proposalOutOfFiltered' },
  failure: 'unableToRemoveFromFiltered',
};

/** How a client sorts an application, and what sorts it anew. The other side never learns of it. */
export function useContractSorting(
  contract: JobContract,
  noun: 'application' | 'proposal',
  onRefresh?: () => void,
) {
  const apiClient = useApiClient();
  const store = useStore();
  const { id: contractId } = contract;
  const clientStatus = useStoreStateSelector(
    ({ jobContractsById }) => (getOwn(jobContractsById, contractId) ?? contract).clientStatus,
  );

  const show = (next: JobContractClientStatus) =>
    store.setState((state) => {
      const stored = getOwn(state.jobContractsById, contractId) ?? contract;
      return updateJobContractsByIdStoreState(state, [{ ...stored, clientStatus: next }]);
    });
  const createSorter =
    ({ clientStatus: next, toasts, failure }: Sorting) =>
    () => {
      show(next);
      void sendWish(`${getJobContractThing(contractId)}/sorting`, {
        send: () => updateJobContractClientStatus(apiClient, { contractId, clientStatus: next }),
        onSent() {
          if (toasts) showActionFeedback({ type: 'info', message: t(toasts[noun]) });
          onRefresh?.();
        },
        onRefused(error) {
          show(clientStatus);
          tellFailure(error, t(failure));
        },
      });
    };

  return {
    clientStatus,
    onArchive: createSorter(ARCHIVE),
    onShortlist: createSorter(SHORTLIST),
    onUndecided: createSorter(UNDECIDE),
    onFilter: createSorter(FILTER),
    onUnfilter: createSorter(UNFILTER),
  };
}
