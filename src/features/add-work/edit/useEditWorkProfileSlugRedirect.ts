import { useEffect, useEffectEvent } from 'react';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

interface RedirectOptions {
  readonly forProfileSlug: string | null;
  readonly enabled: boolean;
}

/** A screen that doesn't say whose works it is about turns to those of the member's organisation, or their own. */
export function useEditWorkProfileSlugRedirect({ forProfileSlug, enabled }: RedirectOptions) {
  const { profile, detail } = useLoggedInSession();
  const router = useRouter();
  const { slug } = useRouteParams();
  const isMissing = enabled && !(forProfileSlug || readText(slug));
  const defaultSlug = getDefaultOrgForRep(detail)?.slug ?? profile.slug;
  const setSlug = useEffectEvent((missing: string) => router.replaceParams({ slug: missing }));

  useEffect(() => {
    if (isMissing) setSlug(defaultSlug);
  }, [isMissing, defaultSlug]);
}
