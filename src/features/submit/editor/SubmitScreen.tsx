import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useProfileReviewNotificationFilter } from '@/member/limited/useProfileReviewNotificationFilter';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useRefocused } from '@/navigation/focus';
import { readNumber, readText } from '@/navigation/readParams';
import { getSubmissionListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { SubmissionEditor } from './SubmissionEditor';

/** Where a member prepares a submission, and sends it. */
export function SubmitScreen() {
  const params = useRouteParams();
  const submissionId = readNumber(params.submissionId);
  if (!submissionId) throw new InvariantError('missing submission id');

  const { slug: ownSlug } = useLoggedInSession().profile;
  const givenSlug = readText(params.slug);
  const slug = givenSlug === 'my' ? null : givenSlug;
  const router = useRouter();
  useEffect(() => {
    if (!slug) router.replaceParams({ slug: ownSlug, submissionId });
  }, [slug, ownSlug, submissionId, router]);

  const [refreshKey, setRefreshKey] = useState<number | null>(null);
  const refresh = () => setRefreshKey(Date.now());
  const isOutdatedRef = useRef(false);
  useRefocused(() => {
    if (!isOutdatedRef.current) return;
    isOutdatedRef.current = false;
    refresh();
  });

  useTrackPageView({ title: t('submit'), contentGroup: 'submission-edit', eventType: 'viewedSubmit' }, [
    submissionId,
  ]);
  useSilenceInAppNotifications();
  useProfileReviewNotificationFilter();

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav backFallbackRoute={getSubmissionListRoute({ slug, submissionId })} bg={darkColors.bg} />
        {slug ? (
          <SubmissionEditor
            buttonUsed={readText(params.buttonUsed)}
            forProfileSlug={slug}
            groupId={readText(params.groupId)}
            // What is written for one submission must never be saved into another.
            key={`${slug}/${submissionId}/${refreshKey}`}
            onComplete={() => {
              isOutdatedRef.current = true;
            }}
            onRefresh={refresh}
            submissionId={submissionId}
          />
        ) : null}
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
