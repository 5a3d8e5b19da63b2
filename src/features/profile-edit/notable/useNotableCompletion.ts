import { useEffect, useEffectEvent, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { config } from '@/core/settings/config';
import { sendSupportEmail } from '@/domain/messages/supportEmail';
import { useRoute } from '@/navigation/useRouteParams';

/** What is done of the checklist. Our team hears of who ends it; the member reads so once in a visit. */
export function useNotableCompletion({ account, profile, detail }: LoggedInSession) {
  const apiClient = useApiClient();
  const { name: routeName, params } = useRoute();
  const done = {
    instagram: account.instagramAuthorized === true,
    headshot: Boolean(profile.headshotUuid),
    photos: Boolean(detail.publicWorkCount),
  };
  const isComplete = done.instagram && done.headshot && done.photos;
  const [wasComplete] = useState(isComplete);
  const [news, setNews] = useState<'open' | 'closed' | null>(null);

  const tellTeam = useEffectEvent(() => {
    if (wasComplete || account.notableStatus === 'readyForReview') return;
    const fullName = profile.fullName.replace(/\p{Cc}+/gu, ' '); // it goes into a mail's subject
    sendSupportEmail(
      apiClient,
      { routeName, params },
      {
        name: profile.fullName,
        email: account.email ?? '',
        subject: `Notable Checklist Completed: ${fullName} - ${profile.id}`,
        body: `Profile completed Notable checklist:\n\n${config.appUrl}/${profile.slug}`,
      },
    ).catch(() => {});
  });
  if (isComplete && !news) setNews('open');
  const hasNews = news !== null;
  useEffect(() => {
    if (hasNews) tellTeam();
  }, [hasNews]);

  return { done, isCelebrating: news === 'open', endCelebration: () => setNews('closed') };
}
