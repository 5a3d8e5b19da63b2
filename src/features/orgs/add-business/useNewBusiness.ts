import { useEffect, useEffectEvent } from 'react';

import { isProfileIncomplete } from '@/core/session/isProfileIncomplete';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { useTempAddBusinessData } from '@/features/onboarding/business/useTempAddBusinessData';
import { useProfileAccountFetcher } from '@/features/profile/useProfileAccountFetcher';
import { useRefocused } from '@/navigation/focus';
import { isAsked, readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';

export type NewBusiness = ReturnType<typeof useNewBusiness>;

/**
 * The organisation that a member is adding: what they have said about it so far, and the real one as soon as it is there.
 * Who left in the middle goes on with it.
 */
export function useNewBusiness(session: LoggedInSession) {
  const { slug: routeSlug, signup } = useRouteParams();
  const draft = useTempAddBusinessData();
  useRefocused(() => void draft.refreshFromStorage().catch(reportError)); // a later step has written there

  const knownSlug = readText(routeSlug) ?? draft.data?.addedSlug ?? null;
  const fetched = useProfileAccountFetcher(session, knownSlug, {
    revalidate: true,
    skipPermissionsCheck: true, // the session may not yet know of it
    defaultValueFromStore: true,
  });
  const isLocked = knownSlug !== null && fetched.account?.profile.locked === true;
  const account = knownSlug && !isLocked ? fetched.account : null;
  const profile = account?.profile;
  useDroppedWhenLocked(draft, isLocked ? knownSlug : null);

  const slug = isLocked ? null : (profile?.slug ?? knownSlug);
  const isSignup = isAsked(signup);
  const name = profile?.fullName ?? draft.data?.fullName ?? null;
  return {
    draft,
    slug,
    account,
    error: account || !slug ? null : fetched.error,
    refresh: fetched.refresh,
    accountType: profile?.organizationAccountType ?? draft.data?.organizationAccountType ?? null,
    specialtyName: profile?.defaultSpecialtyName ?? draft.data?.defaultSpecialtyName ?? null,
    name,
    shownName: name || t('yourBusiness'),
    rep: session.detail.managedReps?.find(({ managedProfile }) => managedProfile.slug === slug) ?? null,
    isSignup,
    isOwnerNew: isSignup || isProfileIncomplete(session.profile),
  };
}

/** Our staff closed the organisation: the member starts another one. */
function useDroppedWhenLocked(
  { data, setData }: ReturnType<typeof useTempAddBusinessData>,
  lockedSlug: string | null,
) {
  const isDropped = lockedSlug !== null && data?.addedSlug === lockedSlug;
  const drop = useEffectEvent(() => void setData({ addedSlug: null }).catch(reportError));
  useEffect(() => {
    if (isDropped) drop();
  }, [isDropped]);
}
