import { useEffect } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { isNotFoundError } from '@/core/errors';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession, useSessionActions } from '@/core/session/SessionProvider';
import { trackEvent } from '@/core/tracking/tracking';
import { useLatestRef } from '@/core/useLatestRef';
import { fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';
import { isJobClient } from '@/domain/jobs/jobPostRules';
import { useJobPostFetcher } from '@/domain/jobs/useJobPostFetcher';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useReturn } from '@/ui/loading/useReturn';

import { getPostJobGate, isCityRestricted } from '../postJobGate';
import { parsePostJobStep } from '../postJobSteps';
import { PostJobGateContent } from './PostJobGateContent';
import { PostJobStepContent } from './PostJobStepContent';
import { usePosterAccount } from './usePosterAccount';

const MOST_DRAFTS = 100;

/** The page of the wizard that the route asks for, or what stands before it. */
export function PostJobContent() {
  const params = useRouteParams();
  const session = useLoggedInSession();
  const jobPostSlug = readText(params.jobPostSlug);
  const skippedDrafts = params.skippedDrafts === 'true';
  const { data: post, loading, error, refresh } = useJobPostFetcher({ jobPostSlug });
  const poster = usePosterAccount(session, readText(params.slug), post);
  const step = poster.account ? parsePostJobStep(params.step) : 'selectProfile';

  const drafts = useFetcher(
    fetchJobPostDrafts,
    { forProfileSlug: session.profile.slug },
    { enabled: !jobPostSlug && !skippedDrafts },
  );
  const hasPostFailed = !post && error !== null;
  // The member may have gone on with the post elsewhere.
  useReturn(() => {
    void refresh();
    if (drafts.req.data?.length) void drafts.refresh(); // one of them may be out by now
  });

  const isGone = isNotFoundError(error);
  const { refreshSession } = useSessionActions();
  useEffect(() => {
    if (isGone) void refreshSession(); // who has left a team doesn't find its drafts either
  }, [isGone, refreshSession]);

  const sessionRef = useLatestRef(session);
  useEffect(() => {
    void trackEvent(sessionRef.current, { type: 'viewedPostJobStep', data: { step } });
  }, [sessionRef, step]);

  const gate = getPostJobGate({
    step,
    jobPostSlug,
    isPostMissing: hasPostFailed || (post !== null && !isJobClient(post, session)),
    isPostDeleted: isGone && post !== null && isJobClient(post, session),
    drafts: drafts.req.data ?? (drafts.req.error ? [] : null),
    skippedDrafts,
    isCityRestricted: isCityRestricted(session),
    skippedCityRestriction: params.skippedCityRestriction === 'true',
    account: poster.account,
  });
  if (gate || !poster.account || step === 'selectProfile') {
    const isLoading = poster.loading || (loading && !post);
    return (
      <PostJobGateContent
        drafts={drafts}
        gate={gate ?? 'poster'}
        poster={{ ...poster, loading: isLoading }}
        session={session}
      />
    );
  }
  return (
    <PostJobStepContent
      account={poster.account}
      editorSession={session}
      jobPostFetcher={{ req: { data: post, loading, error: post ? null : error }, refresh }}
      jobPostSlug={jobPostSlug}
      key={step}
      refreshAccount={poster.refresh}
      step={step}
    />
  );
}

/** What the member began to write, for themselves and for those whom they act for. */
async function fetchJobPostDrafts(apiClient: ApiClient, { forProfileSlug }: { forProfileSlug: string }) {
  const { data } = await fetchPostedJobPosts(apiClient, {
    forProfileSlug,
    statuses: 'draft',
    clientStatus: null,
    includeManagedRepPosts: true,
    includeContractCounts: true,
    offset: 0,
    limit: MOST_DRAFTS,
  });
  return data;
}
