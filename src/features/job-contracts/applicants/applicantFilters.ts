import type { JobContractClientStatus, JobContractStatus } from '@/core/vocabulary/enums';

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
    { value: null, label: 'Any' },
    ...STATUSES.map((status) => ({ value: status, label: STATUS_LABELS[status] })),
  ];
}

/** How the client has sorted what is listed; null for all but what was filtered out. */
export type ApplicantTab = JobContractClientStatus | null;

/** Whether an application that was sorted anew still belongs to its tab. */
export function isInTab(clientStatus: JobContractClientStatus, tab: ApplicantTab): boolean {
  return tab === null ? clientStatus !== 'filtered' : clientStatus === tab;
}
