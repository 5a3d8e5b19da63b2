import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useStore } from '@/core/store/store';
import type { JobContract } from '@/domain/jobs/jobContract';
import { getUnsentContractFiles } from '@/domain/jobs/jobContractApi';
import { updateJobContractsByIdStoreState } from '@/domain/jobs/jobContractStore';
import { getJobPaymentInfo, jobPaymentInfoEquals } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo, JobPost } from '@/domain/jobs/jobPost';
import { useEditableAttachmentsState } from '@/features/jobs/inputs/attachments/useEditableAttachmentsState';

import {
  getJobContractBidOptions,
  getShownBid,
  type JobContractBidOption,
} from '../bid/getJobContractBidOptions';
import type { ProposalProps } from '../proposal/proposalProps';
import { createProposalDraft, keepTakenBudget, restoreProposal } from './createProposalDraft';

/** The words, the bid and the files of a proposal. Each change goes into its draft. */
export function useProposalForm(stored: JobContract, { jobPost, contract: latest }: ProposalProps['state']) {
  const apiClient = useApiClient();
  const store = useStore();
  const [draft] = useState(() =>
    createProposalDraft(apiClient, {
      contract: stored,
      onSaved: (saved) => store.setState((state) => updateJobContractsByIdStoreState(state, [saved])),
    }),
  );
  const [contract, setContract] = useState(() => restoreProposal(stored, jobPost));
  const [defaultBid, bidOptions] = getJobContractBidOptions({ contract, jobPost, isClient: false });
  const [bid, setBid] = useState(() => getFirstBid(contract, jobPost));
  const [newBidCount, setNewBidCount] = useState(0);
  const payment = bid && getShownBid(bidOptions, defaultBid.type, bid).paymentInfo;
  const takenBudget = bid?.type === 'budget' ? payment : null;
  useOnChange(JSON.stringify(takenBudget), () => keepTakenBudget(contract.id, takenBudget), {
    hasBegun: true,
  });
  const [message, setMessage] = useState(contract.initialMessage);
  const files = useEditableAttachmentsState({
    attachments: latest.attachments,
    unsentAs: getUnsentContractFiles(contract.id),
  });

  const values = {
    message,
    payment: payment ?? getJobPaymentInfo(contract),
    finishFiles: files.finishFiles,
  };
  const fileCount = files.existingAttachments.length + files.attachmentItems.length;
  const lastBidTypeRef = useRef(bid?.type);
  const tellDraft = () => {
    draft.change(values, { hasBudgetChanged: bid?.type === 'budget' && lastBidTypeRef.current === 'budget' });
    lastBidTypeRef.current = bid?.type;
  };
  useOnChange(JSON.stringify([message, payment, fileCount]), tellDraft, { hasBegun: contract !== stored });

  // What another device has changed meanwhile shows here, too.
  const showNews = useEffectEvent<Parameters<typeof draft.onNews>[0]>((next, before) => {
    setMessage((typed) => (typed === before.message ? next.initialMessage : typed));
    const isOwnBid = !jobPaymentInfoEquals(before.payment, values.payment); // just typed
    if (isOwnBid || jobPaymentInfoEquals(before.payment, next)) return;
    setContract(next);
    setBid(getFirstBid(next, jobPost));
    setNewBidCount(newBidCount + 1);
  });
  useEffect(() => draft.onNews((next, before) => showNews(next, before)), [draft]);
  useEffect(() => draft.follow(latest), [draft, latest]);

  return {
    draft,
    message,
    setMessage,
    files,
    bidOptions,
    defaultBidType: defaultBid.type,
    /** Its editor begins anew with each bid that came from elsewhere. */
    bidKey: newBidCount,
    setBid,
    /** Null until the member has named their price. */
    payment,
  };
}

/** What is chosen before the member has touched anything. */
function getFirstBid(contract: JobContract, jobPost: JobPost): JobContractBidOption | null {
  const [bid] = getJobContractBidOptions({ contract, jobPost, isClient: false });
  return mayStartWith(bid.paymentInfo, jobPost) ? bid : null;
}

/** A paid job asks for a sum of the member's own before it counts as chosen. */
function mayStartWith({ isPaid, rateType }: JobPaymentInfo, jobPost: JobPost): boolean {
  return isPaid ? rateType !== 'negotiable' : !jobPost.isPaid;
}

/** What has begun counts as a change already. */
function useOnChange(watched: string, onChange: () => void, { hasBegun }: { hasBegun: boolean }) {
  const isFirstRef = useRef(!hasBegun);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (!isFirstRef.current) tell();
    isFirstRef.current = false;
  }, [watched]);
}
