import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getSubmitRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { paymentKit } from '@/platform/payments';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { BackIcon } from '@/ui/icons/BackIcon';
import { Link } from '@/ui/navigation/Link';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { Text } from '@/ui/theme/Text';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import type { Checkout } from './fetchCheckout';
import { SubmissionCheckout } from './SubmissionCheckout';

interface SubmissionPaymentProps {
  readonly checkout: Checkout;
  readonly onPaid: () => void;
}

/** The checkout where payments can be made. */
export function SubmissionPayment({ checkout, onPaid }: SubmissionPaymentProps) {
  const session = useLoggedInSession();
  const { insets, subnavHeight } = useNavDimensions();
  const { submission } = checkout;

  return (
    <WindowScrollView
      contentContainerStyle={[
        styles.page,
        { paddingTop: insets.top + subnavHeight, paddingBottom: insets.bottom || 40 },
      ]}
      keyboardShouldPersistTaps="handled"
    >
      <paymentKit.StripeLoader>
        <View style={styles.column}>
          {checkout.errorCode ? (
            <CheckoutIssue submission={submission} />
          ) : (
            <>
              <BackLink submission={submission} />
              <LightTheme>
                <SubmissionCheckout
                  checkout={checkout}
                  editorSession={session}
                  onPaymentSuccess={onPaid}
                  submitterSession={checkout.submitterSession ?? session}
                />
              </LightTheme>
            </>
          )}
        </View>
      </paymentKit.StripeLoader>
    </WindowScrollView>
  );
}

const getEditorRoute = ({ id, submitter }: Submission) =>
  getSubmitRoute({ slug: submitter.slug, submissionId: id });

function BackLink({ submission }: { readonly submission: Submission }) {
  const { colors } = useTheme();
  return (
    <Link {...getEditorRoute(submission)} style={styles.back}>
      <BackIcon color={colors.mutedText} size={20} />
      <Text color={colors.mutedText} size={15}>
        {t('back')}
      </Text>
    </Link>
  );
}

/** The submission has to be mended before it can be paid for. */
function CheckoutIssue({ submission }: { readonly submission: Submission }) {
  const { colors } = useTheme();
  const router = useRouter();
  return (
    <View style={styles.issue}>
      <Text center size={18} weight={500}>
        {t('weDetectedAnIssueWithYourSubmission')}
      </Text>
      <Text center color={colors.semiMuted} size={15}>
        {t('pleaseReturnToYourSubmission')}
      </Text>
      <View style={styles.issueButton}>
        <SimpleButton onPress={() => router.navigate(getEditorRoute(submission))} style="primary">
          {t('backToSubmission')}
        </SimpleButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  column: { alignSelf: 'center', width: '100%', maxWidth: 470, paddingHorizontal: 10 },
  back: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingVertical: 12 },
  issue: { alignItems: 'center', gap: 10 },
  issueButton: { width: 300, marginTop: 10 },
});
