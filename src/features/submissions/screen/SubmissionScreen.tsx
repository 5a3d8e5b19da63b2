import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { getSubmissionListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors, lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { archiveSubmission, unarchiveSubmission } from '../archiveSubmission';
import { getSubmissionDetailColumnWidths } from '../getSubmissionDetailColumnWidths';
import { SubmissionDetail } from './SubmissionDetail';

/** Where a member follows one submission. */
export function SubmissionScreen() {
  const viewerSession = useLoggedInSession();
  const apiClient = useApiClient();
  const router = useRouter();
  const tab = useRouteParams().tab === 'detail' ? 'detail' : 'chat';
  const profile = useProfileDetailFromRouteParams();
  const { sidebarWidth } = getSubmissionDetailColumnWidths(useWindowDimensions().width);
  const theme = sidebarWidth === null && tab === 'detail' ? 'dark' : 'light';

  const listRoute = getSubmissionListRoute({ slug: profile.data?.slug });
  const leave = () => (router.isBackInApp() ? router.back() : router.navigate(listRoute));
  const setArchived = (submissionId: number, archived: boolean) => {
    if (!archived) return unarchiveSubmission(apiClient, submissionId);
    leave();
    return archiveSubmission(apiClient, submissionId);
  };

  return (
    <ScreenTheme navHidden type={theme}>
      <View style={[styles.screen, { backgroundColor: (theme === 'dark' ? darkColors : lightColors).bg }]}>
        <Nav backFallbackRoute={listRoute} touchThrough />
        <TopNavSpacer subnav={false} />
        <LoadingContent
          noViewWrapperWhenLoaded
          req={{ ...profile, error: profile.data ? null : profile.error }}
          style={styles.center}
        >
          {(shown) => (
            <SubmissionDetail
              headerTitlePosition="center"
              key={shown.slug}
              // Who went elsewhere meanwhile stays there.
              onDeleted={() => router.isFocused() && leave()}
              onSetArchived={setArchived}
              profile={shown}
              showHeader
              sidebarWidth={sidebarWidth}
              tab={tab}
              viewerSession={viewerSession}
            />
          )}
        </LoadingContent>
      </View>
    </ScreenTheme>
  );
}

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

const styles = StyleSheet.create({ screen: { flex: 1 }, center: { height: 200 } });
