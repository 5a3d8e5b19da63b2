import type { PageRequest } from '@/core/requests/createPageLoader';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import {
  type PaginatedFetcherOptions,
  type PaginatedFetcherResult,
  usePaginatedFetcher,
} from '@/ui/lists/usePaginatedFetcher';

import type { JobContract } from './jobContract';
import type { JobContractPage } from './jobContractApi';
import {
  addContractsToCollectionStoreState,
  getCollectionContractsFromStoreState,
  getJobContractCollectionId,
} from './jobContractCollectionStore';

type Metadata = Readonly<Record<string, unknown>>;

interface JobContractListOptions extends Pick<
  PaginatedFetcherOptions<JobContract>,
  'fetchLimit' | 'revalidate' | 'staleWhileRevalidate' | 'refreshOnRefocus' | 'manualRefresh'
> {
  readonly fetchData: (
    request: PageRequest<JobContract>,
  ) => Promise<JobContractPage & { readonly metadata?: Metadata }>;
  readonly jobPostSlug: string | null;
  readonly isClient: boolean;
  /** Names the query; a list of another one starts again. */
  readonly fetchKey: string;
}

/** A paged list of applications, the latest news from the other side first; it shows at once what the store remembers. */
export function useJobContractListFetcher({
  fetchData,
  jobPostSlug,
  isClient,
  ...options
}: JobContractListOptions): PaginatedFetcherResult<JobContract, Metadata> {
  const store = useStore();
  const id = getJobContractCollectionId({ isClient, jobPostSlug });

  const { req, ...list } = usePaginatedFetcher<JobContract, Metadata>({
    ...options,
    async fetchData(request) {
      const { contracts, ...page } = await fetchData(request);
      return { ...page, data: contracts };
    },
    mergeData: ({ prevData, nextData }) => mergeContracts(prevData ?? [], nextData),
    getCache({ offset, fetchKey }) {
      const stored = getCollectionContractsFromStoreState(store.getState(), id, fetchKey ?? '');
      if (!stored || (offset > 0 && stored.contracts.length <= offset)) return null;
      return { ...stored, data: stored.contracts.slice(offset) };
    },
    setCache: ({ fetchKey }, { data, ...page }) =>
      store.setState((state) =>
        addContractsToCollectionStoreState(state, {
          ...page,
          id,
          fetchKey: fetchKey ?? '',
          contracts: data,
        }),
      ),
  });

  // A contract may have been read again on its own screen; and while it stays the same, its row stays still.
  const contractsById = useStoreStateSelector((state) => state.jobContractsById);
  const contracts = req.data?.map((contract) => getOwn(contractsById, contract.id) ?? contract) ?? null;
  return { ...list, req: { ...req, data: contracts && sortJobContracts(contracts, isClient) } };
}

/** Contracts that come again are renewed in their places; new ones follow. */
function mergeContracts(shown: readonly JobContract[], fetched: readonly JobContract[]): JobContract[] {
  return [...new Map([...shown, ...fetched].map((contract) => [contract.id, contract])).values()];
}

function sortJobContracts(contracts: readonly JobContract[], isClient: boolean): JobContract[] {
  const getDate = ({ dateApplicantLastActivity: applicant, dateClientLastActivity: client }: JobContract) =>
    (isClient ? applicant : client || applicant) ?? 0;
  return [...contracts].sort((a, b) => getDate(b) - getDate(a));
}
