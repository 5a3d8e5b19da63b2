import { t } from '@/core/texts/translations';
import type {
  JobContractClientStatus,
  JobContractModerationStatus,
  JobContractStatus,
} from '@/core/vocabulary/enums';
import type { JobContract } from '@/domain/jobs/jobContract';

const STATUS_LABELS = {
  accepted_by_both: 'Accepted',
  proposed_by_applicant: 'Proposal Received',
  offered_by_client: 'Offer Sent',
  withdrawn_by_applicant: 'Proposal Withdrawn',
  withdrawn_by_client: 'Offer Withdrawn',
} as const satisfies Partial<Record<JobContractStatus, string>>;

export type ClientContractListStatus = keyof typeof STATUS_LABELS;
const STATUSES = Object.keys(STATUS_LABELS) as ClientContractListStatus[];

export function parseClientContractListStatus(value: unknown): ClientContractListStatus | null {
  return STATUSES.find((status) => status === value) ?? null;
}

export function getClientContractListStatusOptions() {
  return [
    { value: null, label: t('any') },
    ...STATUSES.map((status) => ({ value: status, label: STATUS_LABELS[status] })),
  ];
}

/** How the client has sorted what is listed; null for all but what was filtered out. */
export type ApplicantTab = JobContractClientStatus | null;

export interface ApplicantListFilters {
  readonly tab: ApplicantTab;
  readonly status: ClientContractListStatus | null;
  readonly moderationStatus: JobContractModerationStatus;
  readonly refreshKey: string;
}

/** What the rows on screen were fetched with: while the next ones load, that is not what the member chose last. */
export type ListedFilters = Pick<ApplicantListFilters, 'tab' | 'moderationStatus'>;

/** Whether an application that was sorted anew still belongs where it stands. */
export function isInList(
  { clientStatus, moderationStatus }: Pick<JobContract, 'clientStatus' | 'moderationStatus'>,
  listed: ListedFilters,
): boolean {
  if (moderationStatus !== listed.moderationStatus) return false;
  return listed.tab === null ? clientStatus !== 'filtered' : clientStatus === listed.tab;
}
