import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRequiredRecord } from '@/core/api/apiRecords';
import { readPageContext } from '@/core/api/readPageContext';
import { isRecord } from '@/core/errors';
import { readSettled } from '@/core/requests/changes';
import type {
  JobContractClientStatus,
  JobContractModerationStatus,
  JobContractStatus,
} from '@/core/vocabulary/enums';

import type { JobContract } from './jobContract';
import type { JobPost } from './jobPost';

/** A contract beside the post that it is about. */
export interface JobContractAndPost {
  readonly contract: JobContract;
  readonly post: JobPost;
}

export interface JobContractPage {
  readonly data: readonly JobContract[];
  readonly total: number | null;
  readonly complete: boolean | null;
}

interface Page {
  readonly offset: number;
  readonly limit: number;
}

export function fetchJobContract(
  apiClient: ApiClient,
  { contractId }: { readonly contractId: number | string },
): Promise<JobContract> {
  return apiClient.getRequiredRecord<JobContract>(apiPath`/v2/job-contracts/${contractId}`, 'jobContract');
}

/** Names all contracts for their changes. */
export const JOB_CONTRACTS = 'job-contract';

/** Names a contract for its changes. */
export const getJobContractThing = (contractId: number | string) => `${JOB_CONTRACTS}/${contractId}`;

/** An applicant's new files, until the contract has them. */
export const getUnsentContractFiles = (contractId: number) => `${getJobContractThing(contractId)}/files`;

/** The same for the text of an application that was sent. */
export const getUnsentContractText = (contractId: number) => `${getJobContractThing(contractId)}/description`;

/** A contract with all that was changed here until now. */
export const readJobContract = (apiClient: ApiClient, contractId: number | string) =>
  readSettled(getJobContractThing(contractId), () => fetchJobContract(apiClient, { contractId }));

export async function fetchJobContractAndPost(
  apiClient: ApiClient,
  { contractId }: { readonly contractId: number | string },
): Promise<JobContractAndPost> {
  const answer = await apiClient.get(apiPath`/v2/job-contracts/${contractId}/with-job-post`);
  return extractRequiredRecord(answer, 'jobContractAndPost', 'Missing job contract and post in response');
}

interface ClientContractFilters {
  readonly status?: JobContractStatus | null;
  readonly clientStatus?: JobContractClientStatus | null;
  readonly excludeClientStatus?: JobContractClientStatus | null;
  readonly moderationStatus?: JobContractModerationStatus | null;
}

interface ClientContractsParams extends ClientContractFilters, Page {
  readonly jobPostSlug: string;
}

/** Who applied, for the client. `allTotal` counts them without the filters. */
export async function fetchContractsForJobPostClient(
  apiClient: ApiClient,
  { jobPostSlug, ...query }: ClientContractsParams,
): Promise<JobContractPage & { readonly allTotal: number | null }> {
  const path = apiPath`/v2/job-posts/${jobPostSlug}/client-contracts`;
  const { context, ...page } = await fetchContracts(apiClient, path, query);
  const allTotal = isRecord(context) ? context.allTotal : null;
  return { ...page, allTotal: typeof allTotal === 'number' ? allTotal : null };
}

export async function countContractsForJobPostClient(
  apiClient: ApiClient,
  { jobPostSlug, ...query }: ClientContractFilters & { readonly jobPostSlug: string },
): Promise<number> {
  const path = apiPath`/v2/job-posts/${jobPostSlug}/client-contracts-count`;
  return (await apiClient.getRequiredRecord<{ total: number }>(path, 'count', { ...query })).total;
}

interface ApplicantContractsOfPostParams extends Page {
  readonly jobPostSlug: string;
  readonly applicantProfileSlug: string;
  /** Adds those of the profiles that the applicant represents. */
  readonly includeManagedRepContracts: boolean;
}

export async function fetchContractsForJobPostApplicant(
  apiClient: ApiClient,
  { jobPostSlug, ...query }: ApplicantContractsOfPostParams,
): Promise<JobContractPage> {
  const path = apiPath`/v2/job-posts/${jobPostSlug}/applicant-contracts`;
  const { data, total, complete } = await fetchContracts(apiClient, path, query);
  return { data, total, complete };
}

interface ApplicantContractsParams extends Page {
  readonly applicantProfileSlug: string;
  readonly includeManagedRepContracts: boolean;
  /** Lists with commas between their values, or null for all. */
  readonly statuses: string | null;
  readonly postStatuses: string | null;
}

/** Everything that a member applied for, each contract with its post. */
export async function fetchContractsForApplicant(
  apiClient: ApiClient,
  { applicantProfileSlug, ...query }: ApplicantContractsParams,
): Promise<JobContractPage> {
  const path = apiPath`/v2/profiles/${applicantProfileSlug}/applicant-contracts`;
  const { pairs, total, complete } = await fetchPairs(apiClient, path, query);
  return { data: pairs.map(({ contract, post }) => ({ ...contract, post })), total, complete };
}

interface SharedContractsParams extends Page {
  readonly clientSlug: string;
  readonly applicantSlug: string;
  readonly includeManagedRepContracts: boolean;
  readonly statuses: string;
  readonly activeStartDate?: number;
  readonly activeEndDate?: number;
}

/** What a client and an applicant have had to do with each other. */
export async function fetchContractsByApplicantAndClient(
  apiClient: ApiClient,
  { clientSlug, applicantSlug, ...query }: SharedContractsParams,
): Promise<{
  contractsWithPosts: readonly JobContractAndPost[];
  total: number | null;
  complete: boolean | null;
}> {
  const path = apiPath`/v2/profiles/${clientSlug}/contracts/${applicantSlug}`;
  const { pairs, ...page } = await fetchPairs(apiClient, path, query);
  return { contractsWithPosts: pairs, ...page };
}

interface ModeratedContractsParams extends Page {
  readonly moderationStatus: JobContractModerationStatus;
  readonly contractStatus: JobContractStatus | null;
}

export function getJobContractsByModerationStatus(apiClient: ApiClient, query: ModeratedContractsParams) {
  const path = '/v2/admin/job-contracts/list-by-status';
  return apiClient.getRequiredRecordsWithContext<JobContractAndPost>(path, 'jobContractAndPost', {
    ...query,
  });
}

async function fetchContracts(apiClient: ApiClient, path: string, query: object) {
  const { records, context } = await apiClient.getRequiredRecordsWithContext<JobContract>(
    path,
    'jobContract',
    query as ApiQuery,
  );
  return { data: records, context, ...readPageContext(context) };
}

async function fetchPairs(apiClient: ApiClient, path: string, query: object) {
  const { records, context } = await apiClient.getRequiredRecordsWithContext<JobContractAndPost>(
    path,
    'jobContractAndPost',
    query as ApiQuery,
  );
  return { pairs: records, ...readPageContext(context) };
}
