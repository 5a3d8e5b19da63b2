import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CallForWorkAdminSidebar } from '@/admin/calls/CallForWorkAdminSidebar';
import { useApiClient } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import { useSession } from '@/core/session/SessionProvider';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { trackContentView } from '@/core/tracking/tracking';
import { doesCategoryAcceptSubmissions } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { useIsFocused } from '@/navigation/focus';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { RefreshControl } from '@/platform/RefreshControl';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ScrollViewObserver } from '@/ui/scrolling/scrollObserver';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { CallForWorkDetail } from './CallForWorkDetail';
import { CallForWorkDetailMobileFooter } from './CallForWorkDetailMobileFooter';
import { CallForWorkHeader } from './CallForWorkHeader';
import { CallLoadError } from './CallLoadError';
import { useCallPage } from './useCallPage';
import { useCallScrollPlace } from './useCallScrollPlace';
import { useCallStart } from './useCallStart';

/** A call for work: where a member decides whether to submit, and begins. */
export function CallForWorkScreen() {
  const params = useRouteParams();
  const [orgSlug, catSlug] = [readText(params.orgSlug), readText(params.catSlug)];
  if (!orgSlug || !catSlug) throw new InvariantError('Missing slug of a call for work');

  const groupId = readText(params.groupId);
  const { width } = useWindowDimensions();
  const page = useCallPage({ orgSlug, catSlug });
  const { org, call, detailedCall, unfinishedSubmission, error, refresh, refreshCall } = page;
  const { start, startLoading, startDialogs } = useCallStart({
    orgSlug,
    catSlug,
    groupId,
    org,
    detailedCall,
    unfinishedSubmission,
    isUnfinishedSubmissionKnown: page.isUnfinishedSubmissionKnown,
    hasFailed: error !== null,
    refresh,
  });
  const { isOverPicture, isNearTop, onScroll } = useCallScrollPlace();
  useTrackCallView({ callKey: `${orgSlug}/${catSlug}`, org, detailedCall, groupId });

  return (
    <ScreenTheme type="dark">
      <StaffFrame call={call} onRefresh={refresh} org={org}>
        <View style={styles.screen}>
          <CallForWorkHeader
            bg={isOverPicture || error ? null : darkColors.bg}
            call={error ? null : call}
            detailedCall={detailedCall}
            onRefreshCall={refreshCall}
            org={org}
          />
          <WindowScrollView
            id={`call-${orgSlug}-${catSlug}`}
            key={`call-${orgSlug}-${catSlug}`}
            onScroll={onScroll}
            refreshControl={
              <RefreshControl
                onRefresh={() => void refresh()}
                refreshing={false}
                tintColor={darkColors.semiMuted}
              />
            }
            restoreScrollKey={`${orgSlug}/${catSlug}`}
            scrollEventThrottle={200}
            showRestoredScrollHeight
            showsVerticalScrollIndicator={false}
          >
            <ScrollViewObserver>
              {error ? (
                <View style={styles.center}>
                  <CallLoadError error={error} onRetry={refresh} slug={page.missingSlug} />
                </View>
              ) : org && call ? (
                <CallForWorkDetail
                  category={call}
                  onSaveCategory={() => void refreshCall()}
                  onStart={start}
                  org={org}
                  orgData={page.orgData}
                  startLoading={startLoading}
                  unfinishedSubmission={unfinishedSubmission}
                />
              ) : (
                <View style={styles.center}>
                  <Spinner2 timeout={500} />
                </View>
              )}
            </ScrollViewObserver>
          </WindowScrollView>
          {isMobileWidth(width) && !error && org && call && doesCategoryAcceptSubmissions(call, org) ? (
            <CallForWorkDetailMobileFooter
              category={call}
              hasUnfinishedSubmission={unfinishedSubmission !== null}
              onStart={() => start({ buttonUsed: 'footer' })}
              startLoading={startLoading}
              visible={!isNearTop}
            />
          ) : null}
          {startDialogs}
        </View>
      </StaffFrame>
    </ScreenTheme>
  );
}

interface CallView {
  readonly callKey: string;
  readonly org: Profile | null;
  readonly detailedCall: SubmissionCategory | null;
  readonly groupId: string | null;
}

/** Counts who looks at which call. */
function useTrackCallView({ callKey, org, detailedCall, groupId }: CallView) {
  const apiClient = useApiClient();
  const isFocused = useIsFocused();
  const lastKeyRef = useRef<string>(undefined);
  useTrackPageView(
    {
      title: t('callForWork'),
      contentGroup: 'submission-category-detail',
      eventType: 'viewedCategory',
      data: {
        orgId: org?.id,
        catId: detailedCall?.id,
        orgLevel: org?.profileLevel,
        groupId: groupId ?? undefined,
      },
    },
    [callKey],
    org && detailedCall,
  );

  useEffect(() => {
    if (!isFocused || lastKeyRef.current === callKey) return;
    lastKeyRef.current = callKey;
    void trackContentView(apiClient, { contentType: 'submissionCategory', slug: callKey });
  }, [apiClient, isFocused, callKey]);
}

interface StaffFrameProps {
  readonly call: SubmissionCategory | null;
  readonly org: Profile | null;
  readonly onRefresh: () => Promise<void>;
  readonly children: ReactNode;
}

/** For everyone else the staff's code never loads. */
function StaffFrame({ call, org, onRefresh, children }: StaffFrameProps) {
  if (!isStaffAdmin(useSession())) return children;
  return (
    <CallForWorkAdminSidebar category={call} onRefresh={() => void onRefresh()} orgProfile={org}>
      {children}
    </CallForWorkAdminSidebar>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  center: { minHeight: 300, justifyContent: 'center', paddingTop: 100 },
});
