import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useShouldShowGetPublishedHowItWorks } from '@/features/calls/explainer/useShouldShowGetPublishedHowItWorks';
import { useUnfinishedOnboardingCheck } from '@/member/login/useUnfinishedOnboardingCheck';
import { BottomNavSpacer, useNavDimensions } from '@/navigation/navDimensions';
import { parseGetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { useRouter } from '@/navigation/router';
import { usePageNumber } from '@/navigation/usePageNumber';
import { useRouteParams } from '@/navigation/useRouteParams';
import { FadeIn } from '@/platform/FadeIn';
import { PullToRefresh } from '@/ui/scrolling/PullToRefresh';
import { ScrollViewObserver } from '@/ui/scrolling/scrollObserver';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { useTheme } from '@/ui/theme/themes';

import { CallsTabContent } from './CallsTabContent';
import { GetPublishedGenreBackdrop } from './genre/GetPublishedGenreBackdrop';
import { GetPublishedHeader } from './GetPublishedHeader';
import { getGetPublishedTab } from './getPublishedTab';
import { SavedCallsForWorkContent } from './saved/SavedCallsForWorkContent';
import { SubmissionsTab } from './SubmissionsTab';

/** The page below the header: its tabs and what the chosen one holds. */
export function GetPublishedContent({ isDetail }: { readonly isDetail: boolean }) {
  const params = useRouteParams();
  const { replaceParams } = useRouter();
  const session = useSession();
  const { isMobile } = useTheme();
  const { insets, topNavHeight } = useNavDimensions();
  const howItWorks = useShouldShowGetPublishedHowItWorks();
  useUnfinishedOnboardingCheck();

  const filters = parseGetPublishedFilters(params);
  const { refreshKey, genre } = filters;
  const tab = getGetPublishedTab(params.tab, isLoggedIn(session));
  const paddingLeft = isMobile ? 10 : 30;
  const pageNumber = usePageNumber(tab, refreshKey);

  const refresh = () => replaceParams({ refreshKey: Date.now() });
  const startRefreshed = useEffectEvent(refresh);
  useEffect(() => {
    if (refreshKey === null) startRefreshed();
  }, [refreshKey]);

  const top = (
    <>
      <View style={{ height: insets.top + topNavHeight + 4 }} />
      {isDetail || genre ? null : (
        <GetPublishedHeader paddingLeft={paddingLeft} refreshKey={refreshKey} tab={tab} />
      )}
    </>
  );
  if (tab === 'submissions') {
    return (
      <View style={styles.page}>
        {top}
        <SubmissionsTab />
      </View>
    );
  }
  return (
    <WindowScrollView
      id={`get-published-${tab}`}
      key={pageNumber}
      keyboardShouldPersistTaps="handled"
      refreshControl={<PullToRefresh onRefresh={refresh} progressViewOffset={insets.top} />}
      restoreScrollKey={refreshKey ?? undefined}
      scrollEventThrottle={100}
      showsVerticalScrollIndicator={false}
    >
      {genre && refreshKey ? (
        <FadeIn key={`${genre}/${refreshKey}`} style={styles.backdrop}>
          <GetPublishedGenreBackdrop genre={genre} refreshKey={refreshKey} />
        </FadeIn>
      ) : null}
      {top}
      <ScrollViewObserver>
        {tab === 'saved' && isLoggedIn(session) ? (
          <View style={styles.saved}>
            <SavedCallsForWorkContent refreshKey={refreshKey} viewerSession={session} />
          </View>
        ) : (
          <CallsTabContent
            filters={filters}
            howItWorks={howItWorks}
            isDetail={isDetail}
            paddingLeft={paddingLeft}
          />
        )}
      </ScrollViewObserver>
      <BottomNavSpacer />
    </WindowScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  backdrop: { position: 'absolute', top: 0, left: 0 },
  saved: { paddingTop: 40 },
});
