import { ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { getContractNoun } from '@/domain/jobs/contractNoun';

import type { ContractSituation } from './contractSituation';

interface ContractHeadline {
  readonly emoji?: string;
  readonly title: string;
  readonly text?: string;
}

const REJECTED: ContractHeadline = {
  emoji: '🚫',
  title: t('applicationRejectedLabel'),
  text: 'This application was rejected',
};

/** Says where a contract stands; nothing about one that has not been sent. */
export function getContractHeadline(situation: ContractSituation): ContractHeadline | null {
  if (situation.isRejected) return REJECTED;
  return situation.isClient ? getClientHeadline(situation) : getApplicantHeadline(situation);
}

/** The same in one line. Of what has ended, the text says all that the title does. */
export function getContractNotice(situation: ContractSituation): string | null {
  const { isClient, isRejected, isWithdrawn, isPostClosed, hasOtherLeft, status } = situation;
  if (!isClient && hasOtherLeft) return `${t('clientLeft')}.`;
  const { title, text } = getContractHeadline(situation) ?? {};
  const hasEnded = isRejected || isWithdrawn || (isPostClosed && status !== 'accepted_by_both');
  const sentences = [hasEnded ? null : title, text].filter(Boolean);
  return sentences.length > 0 ? `${sentences.join('. ')}.` : null;
}

function getClientHeadline(situation: ContractSituation): ContractHeadline | null {
  const { status, isPostClosed, hasOtherLeft, isUpdated, isScouting, hasFixedPlaces } = situation;
  const noun = getContractNoun(situation);
  if (status === 'accepted_by_both') {
    if (hasOtherLeft) return { emoji: '🎉', title: t('offerAccepted'), text: t('memberLeft') };
    const text =
      hasFixedPlaces && isPostClosed
        ? "We've notified other applicants that this post has closed"
        : 'Reach out to coordinate next steps';
    return { emoji: '🎉', title: t('offerAccepted'), text };
  }
  if (status === 'withdrawn_by_applicant') {
    return { emoji: '✌️', title: `${ucFirst(noun)} Withdrawn`, text: `The applicant withdrew their ${noun}` };
  }
  if (status === 'withdrawn_by_client') {
    return { emoji: '✌️', title: t('offerWithdrawn'), text: 'You have withdrawn your offer' };
  }
  if (isPostClosed) return { emoji: '❌', title: t('postClosed'), text: 'This job post is closed' };
  if (hasOtherLeft) return { title: t('memberLeft') };
  if (isUpdated) {
    return { emoji: '📩', title: `${ucFirst(noun)} Updated`, text: `Review the ${noun} and respond` };
  }
  if (status === 'proposed_by_applicant') {
    return { title: `${ucFirst(noun)} Received`, text: 'The applicant is waiting to hear back' };
  }
  if (status !== 'offered_by_client') return null;
  const text = isScouting
    ? 'Waiting to hear back from applicant'
    : 'The applicant can accept your offer or counter with a new bid';
  return { emoji: '💫', title: t('offerSent'), text };
}

function getApplicantHeadline(situation: ContractSituation): ContractHeadline | null {
  const { status, isPostClosed, hasOtherLeft, isUpdated, isHot } = situation;
  const noun = getContractNoun(situation);
  if (status === 'accepted_by_both') {
    const text = hasOtherLeft ? undefined : 'Reach out to coordinate next steps';
    return { emoji: '🎉', title: t('offerAccepted'), text };
  }
  if (status === 'withdrawn_by_applicant') {
    return { emoji: '✌️', title: `${ucFirst(noun)} Withdrawn`, text: `You have withdrawn your ${noun}` };
  }
  if (status === 'withdrawn_by_client') {
    return { emoji: '✌️', title: t('offerWithdrawn'), text: 'The client withdrew their offer' };
  }
  if (isPostClosed) {
    const text = 'The client either filled this job or decided to not move forward with the project';
    // Whose client has left reads that above: nothing was decided.
    return { emoji: '❌', title: t('postClosed'), text: hasOtherLeft ? undefined : text };
  }
  if (status === 'proposed_by_applicant') {
    const title = `${ucFirst(noun)} ${isUpdated ? 'Updated' : 'Sent'}`;
    return { emoji: '🤞', title, text: `If the client likes your ${noun}, they will send you an offer` };
  }
  if (status !== 'offered_by_client') return null;
  const text = 'Review the offer and respond';
  return isHot
    ? { emoji: '🔥', title: t('offerReceived'), text }
    : { emoji: '📩', title: t('counterOfferReceived'), text };
}
