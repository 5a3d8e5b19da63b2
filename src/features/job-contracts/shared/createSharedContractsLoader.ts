import type { ApiClient } from '@/core/api/ApiClient';
import { isGoneError } from '@/core/errors';
import { distinctBy } from '@/core/lists';
import { isKnownSince, takeMoment } from '@/core/requests/changes';
import { jobContractStatuses } from '@/core/vocabulary/enums';
import {
  fetchContractsByApplicantAndClient,
  JOB_CONTRACTS,
  type JobContractAndPost,
} from '@/domain/jobs/jobContractApi';
import type { Profile } from '@/domain/profile/profile';

import { filterContractsInRange } from './filterContractsInRange';

type Party = Pick<Profile, 'id' | 'slug'>;

export interface SharedContractsQuery {
  readonly profile: Party;
  readonly otherProfile: Party;
  readonly activeStartDate: number | null;
  readonly activeEndDate: number | null;
  /** The most to ask for, in each direction. */
  readonly limit: number;
}

const SENT_STATUSES = jobContractStatuses.filter((status) => status !== 'draft').join(',');

const getContractId = ({ contract }: JobContractAndPost) => contract.id;

/** Loads what two profiles have had to do with each other, each range of dates once. */
export function createSharedContractsLoader() {
  let parties = '';
  let begunAt = 0;
  let known: readonly JobContractAndPost[] = [];
  let requests = new Map<string, Promise<JobContractAndPost[]>>();
  let loaded = new Set<string>();

  return async (apiClient: ApiClient, query: SharedContractsQuery): Promise<JobContractAndPost[] | null> => {
    const { profile, otherProfile, activeStartDate: start, activeEndDate: end } = query;
    if (start === null && end === null) return null;
    if (parties !== `${profile.id}/${otherProfile.id}` || !isKnownSince(begunAt, JOB_CONTRACTS)) {
      begunAt = takeMoment();
      parties = `${profile.id}/${otherProfile.id}`;
      known = [];
      requests = new Map();
      loaded = new Set();
    }

    const range = `${start ?? ''}${end ?? ''}`;
    if (loaded.has(range)) return filterContractsInRange(known, start, end);

    const ownRequests = requests;
    const request = ownRequests.get(range) ?? fetchSharedContracts(apiClient, query).catch(forgiveGone);
    ownRequests.set(range, request);
    try {
      const pairs = await request;
      if (requests === ownRequests) {
        loaded.add(range);
        known = distinctBy([...pairs, ...known], getContractId);
      }
      return pairs;
    } finally {
      ownRequests.delete(range); // after a failure it is asked for again
    }
  };
}

/** Who has left shares nothing any more; asking again would not help. */
function forgiveGone(error: unknown): JobContractAndPost[] {
  if (isGoneError(error)) return [];
  throw error;
}

async function fetchSharedContracts(
  apiClient: ApiClient,
  { profile, otherProfile, activeStartDate, activeEndDate, limit }: SharedContractsQuery,
): Promise<JobContractAndPost[]> {
  const range = {
    includeManagedRepContracts: false,
    ...(activeStartDate && { activeStartDate }),
    ...(activeEndDate && { activeEndDate }),
    limit,
    offset: 0,
  };
  const [own, others] = await Promise.all([
    fetchContractsByApplicantAndClient(apiClient, {
      ...range,
      applicantSlug: profile.slug,
      clientSlug: otherProfile.slug,
      statuses: `${SENT_STATUSES},draft`, // nobody else sees those
    }),
    fetchContractsByApplicantAndClient(apiClient, {
      ...range,
      applicantSlug: otherProfile.slug,
      clientSlug: profile.slug,
      statuses: SENT_STATUSES,
    }),
  ]);
  return distinctBy([...own.contractsWithPosts, ...others.contractsWithPosts], getContractId);
}
