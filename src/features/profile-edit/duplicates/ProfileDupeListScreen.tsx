import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { InvariantError } from '@/core/errors';
import { useFetcher } from '@/core/requests/useFetcher';
import { isLoggedIn, type LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { fetchProfileAccount } from '@/domain/profile/profileApi';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { readDupeListParams } from './dupeListParams';
import { ProfileDupeListContent } from './ProfileDupeListContent';

/** Joins the other profiles of a member with their own. */
export function ProfileDupeListScreen() {
  const { step, isSignup, slug } = readDupeListParams(useRouteParams());
  const req = useViewerSession(slug);
  useTrackPageView(
    {
      title: t('potentialDuplicateProfiles'),
      contentGroup: 'account',
      eventType: 'viewedProfileDupeWizard',
      data: { isSignup: String(isSignup), step },
    },
    [isSignup, step],
  );

  return (
    <ScreenTheme navType={isSignup ? 'onboarding' : undefined} type="dark">
      <View style={styles.screen}>
        {/* The steps have a header of their own. */}
        {isSignup || req.data ? null : <Nav />}
        <LoadingContent req={req} style={styles.content}>
          {(viewerSession) => <ProfileDupeListContent viewerSession={viewerSession} />}
        </LoadingContent>
      </View>
    </ScreenTheme>
  );
}

async function fetchMemberSession(apiClient: ApiClient, slug: string | null): Promise<LoggedInSession> {
  if (!slug) throw new InvariantError('Admins must specify a profile slug');
  return fetchProfileAccount(apiClient, { slug });
}

/** Whose duplicates they are: the member's own, or for staff those of the member whom they look at. */
function useViewerSession(slug: string | null) {
  const session = useSession();
  const isStaff = isStaffAdmin(session);
  const { req, refresh } = useFetcher(fetchMemberSession, slug, { enabled: isStaff });
  const redirectIfLoggedOut = useRedirectIfLoggedOut();
  const isVisitor = !isLoggedIn(session);

  const logIn = useEffectEvent(() => redirectIfLoggedOut({ source: 'profileDupeList' }));
  useEffect(() => {
    if (isVisitor) logIn();
  }, [isVisitor]);

  return isStaff ? { ...req, refresh } : { data: isLoggedIn(session) ? session : null };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  content: { flex: 1 },
});
