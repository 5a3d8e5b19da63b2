import { useEffect, useEffectEvent, useRef } from 'react';

import { getDefaultOrgForRep, getSelectableProfiles, mayActFor } from '@/core/session/managedProfiles';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { useStoreStateSelector } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ScreenTheme } from '@/ui/theme/themes';

import { InviteContent } from './InviteContent';

/** Brings the people whom the member knows. */
export function InviteScreen() {
  const slug = useViewerSlugWithRedirect({ preferOrg: true });
  useTrackPageView({ title: t('invite'), contentGroup: 'account', eventType: 'viewedInvitePage' }, [], slug);
  if (!slug) return null;
  return (
    <ScreenTheme type="light">
      <InviteContent key={slug} profileSlug={slug} />
    </ScreenTheme>
  );
}

/**
 * For whom the member acts on this screen, as its route says. Where the route names nobody, or a stranger, it gets the
 * member's own slug or that of their organisation; null until then.
 */
export function useViewerSlugWithRedirect({ preferOrg = false }: { readonly preferOrg?: boolean } = {}):
  | string
  | null {
  const session = useLoggedInSession();
  const router = useRouter();
  const given = readText(useRouteParams().slug);
  const { profile, detail } = session;
  const slug = given && mayActFor(session, given) ? given : null;

  // One of the member's own may have another name by now: nobody acts in the name of the next one instead.
  const knownId = useStoreStateSelector((state) => getOwn(state.profilesBySlug, given ?? '')?.id);
  const renamed = getSelectableProfiles(session).find(({ id }) => id === knownId);

  const wasReplacedRef = useRef(false);
  const replaceSlug = useEffectEvent(() => {
    const org = preferOrg ? getDefaultOrgForRep(detail) : null;
    router.replaceParams({ slug: (renamed ?? org ?? profile).slug });
  });
  useEffect(() => {
    const isMissing = slug === null;
    if (isMissing && !wasReplacedRef.current) replaceSlug();
    wasReplacedRef.current = isMissing;
  }, [slug]);
  return slug;
}
