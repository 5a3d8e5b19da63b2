import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { canMakeSubmissionPayments } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { readFlag, readNumber } from '@/navigation/readParams';
import { getSubmitRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme, useTheme } from '@/ui/theme/themes';

import { fetchCheckout } from './fetchCheckout';
import { SubmissionPayment } from './SubmissionPayment';

/** Where the fee of a submission is paid. This app can't take it, and says so. */
export function SubmissionCheckoutScreen() {
  const params = useRouteParams();
  const submissionId = readNumber(params.submissionId);
  if (!submissionId) throw new InvariantError('Expected submission id');

  const { profile } = useLoggedInSession();
  const router = useRouter();
  const copyrightHolder = readFlag(params.copyrightHolder);
  const { req } = useFetcher(fetchCheckout, { submissionId, copyrightHolder, viewerId: profile.id });
  if (req.error) throw req.error;

  const showReceived = ({ id, submitter }: Submission) =>
    router.replace({
      routeName: 'submission-received',
      params: { slug: submitter.slug, submissionId: id },
    });
  const submitter = req.data?.submission.submitter ?? profile;
  const paidSubmission = req.data?.submission.paid ? req.data.submission : null;
  const leave = useEffectEvent(showReceived);
  useEffect(() => {
    if (paidSubmission) leave(paidSubmission);
  }, [paidSubmission]);

  useTrackPageView(
    {
      title: t('submissionCheckout'),
      eventType: 'viewedSubmissionCheckout',
      contentGroup: 'submission-payment',
    },
    [submissionId],
  );
  useSilenceInAppNotifications();

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav backFallbackRoute={getSubmitRoute({ slug: submitter.slug, submissionId })} />
        <LoadingContent req={{ data: paidSubmission ? null : req.data }} style={styles.content}>
          {(checkout) =>
            canMakeSubmissionPayments() ? (
              <SubmissionPayment checkout={checkout} onPaid={() => showReceived(checkout.submission)} />
            ) : (
              <PaymentsNotAvailable />
            )
          }
        </LoadingContent>
      </View>
    </ScreenTheme>
  );
}

/** Where members read that the fee is to be paid on the website. */
function PaymentsNotAvailable() {
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" center lineHeight={1.3} size={20} weight={600}>
        {t('submissionPaymentsNotAvailable')}
      </Text>
      <Text center color={colors.mutedText} lineHeight={1.3} size={16} weight={500}>
        {t('featureNotYetAvailableMessage')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  content: { flex: 1, justifyContent: 'center' },
  column: { alignSelf: 'center', width: 300, gap: 10 },
});
