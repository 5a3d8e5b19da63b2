import { isRecord } from '@/core/errors';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobContractAndPost } from '@/domain/jobs/jobContractApi';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { RelatedContentEntry } from '@/domain/messages/conversation';

import type { ConversationDetailParams } from '../conversation/conversationParams';

interface JobAndPost {
  readonly post: JobPost;
  readonly contract: JobContract | null;
}

/** The job that a conversation is about: as it is known, or only the slug of its post. */
export type RelatedContentParams = JobAndPost | { readonly jobPostSlug: string };

interface RelatedContentSources extends Pick<
  ConversationDetailParams,
  'relatedContentType' | 'relatedContentId' | 'relatedContentSlug'
> {
  readonly contractsInRange: readonly JobContractAndPost[];
  readonly relatedContentDataFromMessages: readonly RelatedContentEntry[];
}

export function getRelatedContentParams(sources: RelatedContentSources): RelatedContentParams | null {
  const { relatedContentType: type, relatedContentId: id, relatedContentSlug: slug } = sources;
  const candidates: readonly JobAndPost[] = [
    ...sources.contractsInRange,
    ...sources.relatedContentDataFromMessages.flatMap(readCandidate),
  ];
  if (type === 'jobContract' && id) {
    const named = candidates.find(({ contract }) => contract?.id === id);
    if (named) return named;
  }
  if (type === 'jobPost') {
    const named = candidates.filter(({ post }) => id !== null && post.id === id);
    const found = named.find(({ contract }) => contract) ?? named[0];
    if (found) return found;
    if (slug) return { jobPostSlug: slug };
  }
  const withContract = candidates.filter(({ contract }) => contract);
  return withContract.length > 0
    ? findLatest(withContract, ({ contract }) => contract && getJobContractDate(contract))
    : findLatest(candidates, ({ post }) => post.dateCreated);
}

export function getJobContractDate({
  dateClientLastActivity,
  dateApplicantLastActivity,
}: Pick<JobContract, 'dateClientLastActivity' | 'dateApplicantLastActivity'>): number | null {
  return dateClientLastActivity ?? dateApplicantLastActivity;
}

export function isJobContractAndPost(value: unknown): value is JobContractAndPost {
  return isRecord(value) && isRecord(value.contract) && isRecord(value.post);
}

function readCandidate({ contentType, data }: RelatedContentEntry): JobAndPost[] {
  if (contentType === 'jobContract' && isJobContractAndPost(data)) return [data];
  if (contentType === 'jobPost' && isRecord(data)) {
    return [{ post: data as unknown as JobPost, contract: null }];
  }
  return [];
}

/** Of two that are equally late, the one that comes later in the list. */
function findLatest(candidates: readonly JobAndPost[], getDate: (candidate: JobAndPost) => number | null) {
  return candidates.reduce<JobAndPost | null>(
    (latest, candidate) =>
      latest && (getDate(latest) ?? 0) > (getDate(candidate) ?? 0) ? latest : candidate,
    null,
  );
}
