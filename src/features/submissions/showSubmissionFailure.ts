import { isRecord } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { getSubmissionPath } from '@/domain/submissions/getSubmissionPath';
import type { Submission } from '@/domain/submissions/submission';
import { getContactRoute } from '@/navigation/routeHelpers';
import type { Router } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { getFriendlyErrorInfo } from '@/ui/loading/friendlyError';

interface FailureOptions {
  readonly error: unknown;
  readonly router: Pick<Router, 'navigate'>;
  /** What the member would write to support about. */
  readonly subject: string;
}

/** Says that nothing was done about a submission, and offers to write to support. */
export async function showSubmissionFailure(
  submission: Pick<Submission, 'id' | 'submitter'>,
  { error, router, subject }: FailureOptions,
): Promise<void> {
  if (isRecord(error) && error.name === 'ApiNetworkError') {
    await showAlertDialog(getFriendlyErrorInfo(error)); // support can't help with that
    return;
  }
  const pressed = await showAlertDialog({
    title: t('somethingWentWrong'),
    message: t('problemCompletingRequestContactSupport'),
    buttonLabel: t('dismiss'),
    secondaryButtonLabel: t('contactSupport'),
  });
  if (pressed === 'secondary') {
    router.navigate(getContactRoute({ subject, path: getSubmissionPath(submission) }));
  }
}
