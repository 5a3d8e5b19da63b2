import { t } from '@/core/texts/translations';
interface StatusFilter {
  readonly label: string;
  /** What the service is asked for. */
  readonly statuses: string;
  readonly postStatuses: string | null;
}

const FILTERS = {
  unfinished: { label: t('applicationUnfinished'), statuses: 'draft', postStatuses: null },
  accepted: { label: t('accepted'), statuses: 'accepted_by_both', postStatuses: null },
  proposed: {
    label: t('proposalSent'),
    statuses: 'proposed_by_applicant',
    postStatuses: 'open,applicationsClosed',
  },
  withdrawn: {
    label: t('withdrawn'),
    statuses: 'withdrawn_by_applicant,withdrawn_by_client',
    postStatuses: null,
  },
  notAccepted: {
    label: t('notAcceptedPostClosed'),
    statuses: 'proposed_by_applicant,offered_by_client',
    postStatuses: 'filled,canceled',
  },
} as const satisfies Readonly<Record<string, StatusFilter>>;

export type ApplicantContractListStatus = keyof typeof FILTERS;

const applicantContractListStatuses = Object.keys(FILTERS) as ApplicantContractListStatus[];

export function parseApplicantContractListStatus(value: unknown): ApplicantContractListStatus | null {
  return applicantContractListStatuses.find((status) => status === value) ?? null;
}

export function getApplicantContractListStatusOptions() {
  return [
    { value: null, label: t('any') },
    ...applicantContractListStatuses.map((status) => ({ value: status, label: FILTERS[status].label })),
  ];
}

/** Which contracts on which posts a filter lets through. */
export function getStatusQuery(status: ApplicantContractListStatus | null) {
  const { statuses, postStatuses }: Omit<StatusFilter, 'label'> | { statuses: null; postStatuses: null } =
    status ? FILTERS[status] : { statuses: null, postStatuses: null };
  return { statuses, postStatuses };
}
