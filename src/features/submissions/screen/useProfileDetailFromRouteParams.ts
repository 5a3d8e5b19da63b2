import { useEffect } from 'react';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

/** The profile that the screen's route names; a route without one is the member's own. */
export function useProfileDetailFromRouteParams() {
  const { profile: ownProfile } = useLoggedInSession();
  const { replaceParams } = useRouter();
  const slug = readText(useRouteParams().slug);
  const ownSlug = ownProfile.slug;

  useEffect(() => {
    if (!slug) replaceParams({ slug: ownSlug });
  }, [slug, ownSlug, replaceParams]);

  return useProfileDetailFetcher(slug, slug === ownSlug ? ownProfile : null, {
    revalidate: false,
    updateViewerSession: false,
  });
}
