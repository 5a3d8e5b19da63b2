import { useEffect, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import { onAppState } from '@/platform/appState';

import type { JobContract } from '../jobContract';
import { fetchJobContract } from '../jobContractApi';
import { updateJobContractsByIdStoreState } from '../jobContractStore';
import { createProposalDraft, type ProposalDraft } from './createProposalDraft';

/** Drafts outlive their screen until the last words are saved. */
const drafts = new Map<number, ProposalDraft>();

/** A draft as the service has it, after what was typed last on this device has reached it. */
export function useSavedDraft(contractId: number) {
  return useFetcher(fetchSavedDraft, contractId);
}

async function fetchSavedDraft(apiClient: ApiClient, contractId: number): Promise<JobContract> {
  await drafts.get(contractId)?.settle();
  const contract = await fetchJobContract(apiClient, { contractId });
  if (!contract) throw new Error('Missing job contract');
  return contract;
}

/** What saves and sends the proposal that the member writes. */
export function useProposalDraft(contract: JobContract): ProposalDraft {
  const apiClient = useApiClient();
  const store = useStore();
  const [draft] = useState(() => {
    const created = createProposalDraft(apiClient, {
      contract,
      // A logout empties the store: then the proposal is no longer this member's.
      isWanted: () => getOwn(store.getState().jobContractsById, contract.id) !== undefined,
      onSaved: (saved) => store.setState((state) => updateJobContractsByIdStoreState(state, [saved])),
    });
    drafts.get(contract.id)?.end();
    drafts.set(contract.id, created);
    return created;
  });

  useEffect(
    () =>
      onAppState((state) => {
        if (state !== 'active') draft.settle().catch(() => {}); // the phone may end the app before it comes back
      }),
    [draft],
  );
  return draft;
}

/** Nothing is saved to a draft that is thrown away. Gives what goes on with it, should it stay. */
export function endDraft(contractId: number) {
  return drafts.get(contractId)?.end();
}
