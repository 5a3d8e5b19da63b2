import { StyleSheet } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { InvariantError } from '@/core/errors';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { fetchDetailedSubmission } from '@/domain/submissions/submissionApi';
import { useProfileReviewNotificationFilter } from '@/member/limited/useProfileReviewNotificationFilter';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useNavDimensions } from '@/navigation/navDimensions';
import { readNumber, readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { MeasureView } from '@/ui/controls/MeasureView';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { SubmissionReceivedContent } from './SubmissionReceivedContent';

/** Tells the member that the publisher has their work. */
export function SubmissionReceivedScreen() {
  const params = useRouteParams();
  const ownSlug = useLoggedInSession().profile.slug;
  const givenSlug = readText(params.slug);
  const submitterSlug = givenSlug === 'my' ? ownSlug : givenSlug;
  const submissionId = readNumber(params.submissionId);
  if (!submitterSlug || !submissionId) throw new InvariantError('Missing slug or submission id');

  const { insets, topNavHeight } = useNavDimensions();
  const { req } = useFetcher(fetchSent, { submissionId });
  useProfileReviewNotificationFilter();
  useSilenceInAppNotifications();

  return (
    <ScreenTheme type="dark">
      <Nav leftContent={null} />
      <WindowScrollView
        contentContainerStyle={[
          styles.content,
          { paddingTop: insets.top + topNavHeight, paddingBottom: insets.bottom },
        ]}
        style={styles.screen}
      >
        {/* The work was sent, whatever becomes of this request. */}
        {req.data || req.error ? (
          <MeasureView style={styles.area}>
            {({ height }) => (
              <SubmissionReceivedContent
                areaHeight={height}
                submissionId={submissionId}
                submitterSlug={submitterSlug}
              />
            )}
          </MeasureView>
        ) : null}
      </WindowScrollView>
    </ScreenTheme>
  );
}

const fetchSent = (apiClient: ApiClient, { submissionId }: { readonly submissionId: number }) =>
  fetchDetailedSubmission(apiClient, submissionId, { includeDeletedWorks: false });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  content: { flexGrow: 1 },
  area: { flexGrow: 1 },
});
