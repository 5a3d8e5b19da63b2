import { useEffect, useEffectEvent, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import { isMessageContextData } from '@/domain/messages/conversation';
import { fetchMessages } from '@/domain/messages/conversationApi';
import type { Profile } from '@/domain/profile/profile';
import { readYesNo } from '@/navigation/readParams';
import type { RouteRecord } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { isJobContractAndPost } from '../related/getRelatedContentParams';

interface Redirect {
  readonly profile: Profile | null;
  readonly conversationId: number | null;
}

/** A push about a job's chat names only its conversation: the chat has its place beside the job. */
export function useRedirectToJobContractChat({ profile, conversationId }: Redirect) {
  const apiClient = useApiClient();
  const router = useRouter();
  const isFromPush = readYesNo(useRouteParams().fromPush) ?? false;
  const slug = profile?.slug ?? null;
  const subject = isFromPush && conversationId !== null ? `${slug}/${conversationId}` : null;
  const [checkedSubject, setCheckedSubject] = useState<string | null>(null);
  const [hasChecked, setHasChecked] = useState(false);

  const lead = useEffectEvent((route: RouteRecord) => router.replace(route));
  useEffect(() => {
    if (subject === null || slug === null || conversationId === null) return undefined;
    let isWanted = true;
    findJobChat(apiClient, slug, conversationId)
      .catch(() => null) // then the conversation itself will do
      .then((route) => {
        if (!isWanted) return;
        if (route) lead(route);
        setCheckedSubject(subject);
        setHasChecked(true);
      })
      .catch(() => undefined);
    return () => {
      isWanted = false;
    };
  }, [apiClient, conversationId, slug, subject]);

  // A later check leaves the chat on the screen.
  return { checkingForRedirect: subject !== null && checkedSubject !== subject && !hasChecked };
}

async function findJobChat(
  apiClient: ApiClient,
  slug: string,
  conversationId: number,
): Promise<RouteRecord | null> {
  const { data, metadata } = await fetchMessages(apiClient, { slug, conversationId, limit: 10 });
  const [latest] = data;
  const contractId = latest?.relatedContentType === 'jobContract' ? latest.relatedContentId : null;
  if (!contractId || !isMessageContextData(metadata)) return null;

  const related = metadata.relatedContentData.find(
    ({ contentType, id }) => contentType === 'jobContract' && id === contractId,
  );
  if (!isJobContractAndPost(related?.data)) return null;
  const { routeName, params } = getJobContractRoute({
    contractId,
    jobPostSlug: related.data.post.slug,
    tab: 'chat',
  });
  return { routeName, params: { ...params, conversationId } };
}
