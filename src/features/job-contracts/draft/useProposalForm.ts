import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useEditableAttachmentsState } from '@/features/jobs/inputs/attachments/useEditableAttachmentsState';
import { getJobPaymentInfo } from '@/features/jobs/jobPaymentInfo';
import type { JobPaymentInfo, JobPost } from '@/features/jobs/jobPost';

import { getJobContractBidOptions, getShownBid } from '../bid/getJobContractBidOptions';
import type { JobContract } from '../jobContract';
import { useProposalDraft } from './useProposalDraft';

/** The words, the bid and the files of a proposal. Each change goes into its draft. */
export function useProposalForm(contract: JobContract, jobPost: JobPost) {
  const draft = useProposalDraft(contract);
  const [defaultBid, bidOptions] = getJobContractBidOptions({ contract, jobPost, isClient: false });
  const [bid, setBid] = useState(() => (mayStartWith(defaultBid.paymentInfo, jobPost) ? defaultBid : null));
  const payment = bid && getShownBid(bidOptions, defaultBid.type, bid).paymentInfo;
  const [message, setMessage] = useState(contract.initialMessage);
  const files = useEditableAttachmentsState({ initialAttachments: contract.attachments });
  const keptIds = new Set(files.existingAttachments.map(({ id }) => id));

  const values = {
    message,
    payment: payment ?? getJobPaymentInfo(contract),
    removedAttachmentIds: contract.attachments.flatMap(({ id }) => (keptIds.has(id) ? [] : [id])),
    finishUploads: files.finishAttachmentUploads,
  };
  const fileCount = files.existingAttachments.length + files.attachmentItems.length;
  useOnChange([message, JSON.stringify(payment), fileCount], () => draft.change(values));

  return {
    draft,
    message,
    setMessage,
    files,
    bidOptions,
    defaultBidType: defaultBid.type,
    setBid,
    /** Null until the member has named their price. */
    payment,
  };
}

/** A paid job asks for a sum of the member's own before it counts as chosen. */
function mayStartWith({ isPaid, rateType }: JobPaymentInfo, jobPost: JobPost): boolean {
  return isPaid ? rateType !== 'negotiable' : !jobPost.isPaid;
}

function useOnChange(watched: readonly unknown[], onChange: () => void) {
  const isFirstRef = useRef(true);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (!isFirstRef.current) tell();
    isFirstRef.current = false;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller names what counts
  }, watched);
}
