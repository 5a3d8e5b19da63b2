import { snakeCaseToSpaceCase, ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { getContractNoun } from '@/domain/jobs/contractNoun';
import type { JobContractChangeLog } from '@/domain/jobs/jobContract';
import type { UpdatedValues } from '@/domain/jobs/jobPost';

import type { ChangeLogEntryProps } from './changeLogEntry';

interface ChangeContext {
  readonly isFirst: boolean;
  readonly isScouting: boolean;
  readonly tellsBid: boolean;
  readonly initialMessage: string;
}

type Summary = Pick<ChangeLogEntryProps, 'summaryText' | 'displayUpdatedValues' | 'note'>;

/** What somebody did to a contract, in a few words. */
export function summarizeContractChange(
  { isApplicant, note, updatedValues }: JobContractChangeLog,
  { isFirst, isScouting, tellsBid, initialMessage }: ChangeContext,
): Summary {
  const noun = getContractNoun({ isScouting });
  const status = updatedValues.status?.newValue;
  if (isFirst && status === 'proposed_by_applicant') {
    return { summaryText: `Sent initial ${noun}`, displayUpdatedValues: {}, note: note || initialMessage };
  }

  const fallback = tellsBid ? 'Changed bid' : isApplicant ? `Changed ${noun}` : 'Changed offer';
  const summaryText = getStepSummary(status, noun) ?? getFieldSummary(updatedValues) ?? fallback;
  const { initialMessage: message } = updatedValues;
  const label = isScouting ? 'Introduction' : 'Proposal Details';
  const hasOwnWords = getStepSummary(status, noun) === null && message;
  return {
    summaryText,
    displayUpdatedValues: hasOwnWords
      ? { [label]: { oldValue: message.oldValue || null, newValue: message.newValue || null } }
      : {},
    note,
  };
}

function getStepSummary(status: unknown, noun: string): string | null {
  switch (status) {
    case 'proposed_by_applicant':
      return `Sent ${noun}`;
    case 'offered_by_client':
      return 'Sent offer';
    case 'accepted_by_both':
      return 'Accepted offer';
    case 'withdrawn_by_applicant':
      return `Withdrew ${noun}`;
    case 'withdrawn_by_client':
      return 'Withdrew offer';
    default:
      return null;
  }
}

function getFieldSummary({ initialMessage, attachmentIds, moderationStatus }: UpdatedValues): string | null {
  if (initialMessage) return null;
  if (attachmentIds) return getAttachmentSummary(attachmentIds);
  if (!moderationStatus) return null;
  const { newValue } = moderationStatus;
  return typeof newValue === 'string' && newValue
    ? ucFirst(snakeCaseToSpaceCase(newValue))
    : 'Changed moderation status';
}

function getAttachmentSummary({ oldValue, newValue }: UpdatedValues[string]): string | null {
  if (!Array.isArray(oldValue) || !Array.isArray(newValue)) return null;
  const [before, after] = [new Set<unknown>(oldValue), new Set<unknown>(newValue)];
  const parts = [
    describeCount('addedAttachments', [...after].filter((id) => !before.has(id)).length),
    describeCount('removedAttachments', [...before].filter((id) => !after.has(id)).length),
  ];
  return ucFirst(parts.filter(Boolean).join(', ')) || null;
}

const describeCount = (text: 'addedAttachments' | 'removedAttachments', count: number) =>
  count > 0 ? t(text, { count }) : '';
