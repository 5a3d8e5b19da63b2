import { useState } from 'react';

import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import { isMessageContextData } from '@/domain/messages/conversation';
import type { Profile } from '@/domain/profile/profile';
import { useJobContractContext } from '@/features/job-contracts/JobContractContext';
import { useJobContractsByProfilesFetcher } from '@/features/job-contracts/shared/useJobContractsByProfilesFetcher';
import { useRefocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { useTextScale } from '@/ui/theme/useTextScale';

import type { ConversationDetailParams } from '../conversation/conversationParams';
import type { MessageList } from '../conversation/useMessages';
import { getMessageDateRange } from './getMessageDateRange';
import { getRelatedContentParams, type RelatedContentParams } from './getRelatedContentParams';
import { type RelatedJobData, RelatedJobDataLoader } from './RelatedJobDataLoader';

interface RelatedJobOptions extends Pick<
  ConversationDetailParams,
  'relatedContentType' | 'relatedContentId' | 'relatedContentSlug'
> {
  readonly profile: Profile;
  readonly otherProfile: Profile;
  readonly messages: MessageList;
  /** The job's card lies over the top of the chat. */
  readonly hasCard: boolean;
}

/** What the card needs, at most, where texts are as large as drawn. */
const CARD_HEIGHT = 100;

/** The job that a conversation is about, found among those between the two profiles. The caller draws `loader`. */
export function useRelatedJob({ profile, otherProfile, messages, hasCard, ...named }: RelatedJobOptions) {
  const context = useJobContractContext();
  const router = useRouter();
  const cardHeight = CARD_HEIGHT * useTextScale();
  const [visitedAt, setVisitedAt] = useState(() => Date.now());
  useRefocused(() => setVisitedAt(Date.now())); // the member may have applied meanwhile
  const [loaded, setLoaded] = useState<RelatedJobData & { readonly refresh: () => void }>();
  const [hasFailed, setHasFailed] = useState(false);

  const { data } = messages.req;
  const { startDate, endDate } = data ? getMessageDateRange(data) : { startDate: null, endDate: null };
  const lookup = useJobContractsByProfilesFetcher({
    profile,
    otherProfile,
    activeStartDate: startDate,
    activeEndDate: data?.length === 0 ? visitedAt : endDate,
    limit: 10,
  });
  const contractsInRange = lookup.req.data;
  const { metadata } = messages;
  const related =
    contractsInRange &&
    getRelatedContentParams({
      ...named,
      contractsInRange,
      relatedContentDataFromMessages: isMessageContextData(metadata) ? metadata.relatedContentData : [],
    });

  const isNamed = named.relatedContentType && (named.relatedContentId || named.relatedContentSlug);
  const viewProposal = () => {
    if (context) context.onViewProposal();
    else if (loaded?.contract) {
      const { contract, jobPost } = loaded;
      router.navigate(getJobContractRoute({ jobPostSlug: jobPost.slug, contractId: contract.id }));
    }
  };

  return {
    job: related ? (loaded ?? null) : null,
    isLoading: Boolean(related) && !loaded && !hasFailed,
    isLookedUp: contractsInRange !== null || lookup.req.error !== null,
    error: lookup.req.error,
    refresh: lookup.refresh,
    /** Kept free from the start: the card comes later. */
    topRoom: hasCard && (isNamed || related) ? cardHeight : 0,
    viewProposal,
    loader: related ? (
      <RelatedJobDataLoader
        {...getLoaderProps(related, profile)}
        onFailed={() => setHasFailed(true)}
        onLoaded={(job, refresh) => setLoaded({ ...job, refresh })}
        profile={profile}
      />
    ) : null,
  };
}

function getLoaderProps(related: RelatedContentParams, { id }: Profile) {
  if ('jobPostSlug' in related) {
    return { jobPostSlug: related.jobPostSlug, initialJobPost: null, initialContract: null };
  }
  const { post, contract } = related;
  // A client may not open an application before it is sent: to them it is about the post alone.
  const isUnsent = contract?.status === 'draft' && contract.applicantProfileId !== id;
  return { jobPostSlug: post.slug, initialJobPost: post, initialContract: isUnsent ? null : contract };
}
