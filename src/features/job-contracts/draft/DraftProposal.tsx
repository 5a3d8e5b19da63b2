import { useFetcher } from '@/core/requests/useFetcher';
import { readJobContract } from '@/domain/jobs/jobContractApi';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import type { ProposalProps } from '../proposal/proposalProps';
import { DraftProposalEditor } from './DraftProposalEditor';

/** A proposal that is being written. It opens with what was saved last, never with an older copy. */
export function DraftProposal(props: ProposalProps) {
  const { req, refresh } = useFetcher(readJobContract, props.state.contract.id);
  return (
    <LoadingContent req={{ ...req, error: req.data ? null : req.error, refresh }}>
      {(contract) => <DraftProposalEditor {...props} contract={contract} />}
    </LoadingContent>
  );
}
