import { isRecord } from '@/core/errors';
import { createQueue } from '@/core/requests/createQueue';
import { getValue, setValue } from '@/core/storage/storage';
import { randomUuid } from '@/platform/random';

const STORAGE_KEY = 'mergeRequests';

/** What came of a wish to join two profiles. */
export type MergeStatus = 'requested' | 'failed' | 'merged' | 'declined';

/** The service's answer about one of the profiles. */
export interface MergeResult {
  readonly profileId?: number | null;
  readonly status: MergeStatus;
}

/** One wish, as this phone remembers it, with what the service said last. */
export interface StoredMergeRequest {
  readonly id: string;
  /** The profile that is to hold both. */
  readonly requestorId: number;
  readonly mergeProfileId: number;
  readonly status: MergeStatus;
  readonly dateCreated: number;
}

type MergeRequestUpdate = Pick<StoredMergeRequest, 'requestorId' | 'mergeProfileId' | 'status'>;

/** The wishes of everybody who was logged in on this phone. Never fails. */
export async function getMergeRequests(): Promise<StoredMergeRequest[]> {
  const stored = await getValue(STORAGE_KEY).catch(() => null);
  return (Array.isArray(stored) ? stored : [])
    .filter(isRecord)
    .map((request) => ({ ...request, status: request.status || 'requested' }) as StoredMergeRequest);
}

export function saveMergeRequests(requests: readonly StoredMergeRequest[]) {
  setValue(STORAGE_KEY, requests).catch(() => {}); // the member has seen the answer
}

const inOrder = createQueue();

/** Notes the service's answers, and gives the whole list. Updates run one after the other. */
export function getAndUpdateMergeRequests(
  updates: readonly MergeRequestUpdate[],
): Promise<StoredMergeRequest[]> {
  return inOrder(async () => {
    const requests = updates.reduce(addUpdate, await getMergeRequests());
    saveMergeRequests(requests);
    return requests;
  });
}

function addUpdate(requests: StoredMergeRequest[], update: MergeRequestUpdate): StoredMergeRequest[] {
  const { status } = update;
  if (requests.some((request) => isSamePair(request, update)))
    return requests.map((request) => (isSamePair(request, update) ? { ...request, status } : request));
  const { requestorId, mergeProfileId } = update;
  return [...requests, { id: randomUuid(), requestorId, mergeProfileId, status, dateCreated: Date.now() }];
}

type Pair = Pick<StoredMergeRequest, 'requestorId' | 'mergeProfileId'>;

export const isSamePair = (one: Pair, other: Pair) =>
  one.requestorId === other.requestorId && one.mergeProfileId === other.mergeProfileId;
