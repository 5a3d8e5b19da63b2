import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRequiredRecord } from '@/core/api/apiRecords';
import { change } from '@/core/requests/changes';
import type { JobContractClientStatus } from '@/core/vocabulary/enums';
import type { AttachmentUpload } from '@/domain/messages/attachmentUploads';

import type { JobContract } from './jobContract';
import { getJobContractThing } from './jobContractApi';
import type { JobPaymentInfo } from './jobPost';

interface ContractParams {
  readonly contractId: number;
}

/** For a request of its own, beside what is saved of the contract. */
const changeState = <TAnswer>(contractId: number | 'new', send: () => Promise<TAnswer>) =>
  change(`${getJobContractThing(contractId)}/state`, send);

/** Starts an application. */
export async function createJobContract(
  apiClient: ApiClient,
  { postId, applicantProfileSlug }: { readonly postId: number; readonly applicantProfileSlug: string },
): Promise<JobContract> {
  const answer = await changeState('new', () =>
    apiClient.post('/v2/job-contracts', { postId, applicantProfileSlug }),
  );
  return extractRequiredRecord(answer, 'jobContract', 'Missing job contract in response');
}

interface Expected {
  /** The version that the member saw; the service refuses a change of an older one. */
  readonly expectedVersion: number;
}

interface Noted {
  readonly changeLogNote: string | null;
}

type Step = 'propose-as-applicant' | 'accept-as-applicant' | 'offer-as-client' | `withdraw-as-${Side}`;
type Side = 'applicant' | 'client';

const take =
  (step: Step) =>
  async (
    apiClient: ApiClient,
    { contractId, expectedVersion, changeLogNote }: ContractParams & Expected & Noted,
  ) => {
    const path = apiPath`/v2/job-contracts/${contractId}/${step}`;
    await changeState(contractId, () => apiClient.post(path, { expectedVersion, changeLogNote }));
  };

export const proposeJobContractAsApplicant = take('propose-as-applicant');
export const offerJobContractAsClient = take('offer-as-client');
export const acceptJobContractAsApplicant = take('accept-as-applicant');
export const withdrawJobContractAsApplicant = take('withdraw-as-applicant');
export const withdrawJobContractAsClient = take('withdraw-as-client');

interface ContractUpdate<TValues> extends ContractParams {
  readonly updates: TValues & Expected & Noted;
}

export async function updateJobContractAsApplicant(
  apiClient: ApiClient,
  { contractId, updates }: ContractUpdate<JobPaymentInfo & { readonly initialMessage: string }>,
): Promise<void> {
  const path = apiPath`/v2/job-contracts/${contractId}/update-as-applicant`;
  await changeState(contractId, () => apiClient.post(path, { ...updates }));
}

export async function updateJobContractAsClient(
  apiClient: ApiClient,
  { contractId, updates }: ContractUpdate<JobPaymentInfo>,
): Promise<void> {
  const path = apiPath`/v2/job-contracts/${contractId}/update-as-client`;
  await changeState(contractId, () => apiClient.post(path, { ...updates }));
}

export async function updateJobContractClientStatus(
  apiClient: ApiClient,
  { contractId, clientStatus }: ContractParams & { readonly clientStatus: JobContractClientStatus },
): Promise<void> {
  await apiClient.post(apiPath`/v2/job-contracts/${contractId}/update-client-status`, { clientStatus });
}

const markViewed =
  (side: Side) =>
  async (apiClient: ApiClient, { contractId, expectedVersion }: ContractParams & Expected) => {
    await apiClient.post(apiPath`/v2/job-contracts/${contractId}/mark-viewed-by-${side}`, {
      expectedVersion,
    });
  };

export const markJobContractViewedByApplicant = markViewed('applicant');
export const markJobContractViewedByClient = markViewed('client');

export async function addAttachmentToJobContract(
  apiClient: ApiClient,
  {
    contractId,
    uploadInfo,
    changeLogNote,
  }: ContractParams & Noted & { readonly uploadInfo: AttachmentUpload },
): Promise<void> {
  const path = apiPath`/v2/job-contracts/${contractId}/add-attachment`;
  await changeState(contractId, () => apiClient.post(path, { ...uploadInfo, changeLogNote }));
}

export async function removeAttachmentFromJobContract(
  apiClient: ApiClient,
  { contractId, attachmentId, changeLogNote }: ContractParams & Noted & { readonly attachmentId: number },
): Promise<void> {
  const path = apiPath`/v2/job-contracts/${contractId}/remove-attachment`;
  await changeState(contractId, () => apiClient.post(path, { attachmentId, changeLogNote }));
}

/** Discards a draft. */
export async function deleteJobContract(apiClient: ApiClient, { contractId }: ContractParams): Promise<void> {
  const path = apiPath`/v2/job-contracts/${contractId}/delete`;
  await changeState(contractId, () => apiClient.post(path));
}

const moderate =
  (action: 'approve' | 'reject' | 'mark-under-review') =>
  async (apiClient: ApiClient, { contractId, changeLogNote }: ContractParams & Noted) => {
    const path = apiPath`/v2/admin/job-contracts/${contractId}/${action}`;
    await changeState(contractId, () => apiClient.post(path, { changeLogNote }));
  };

export const approveJobContract = moderate('approve');
export const rejectJobContract = moderate('reject');
export const markJobContractUnderReview = moderate('mark-under-review');
