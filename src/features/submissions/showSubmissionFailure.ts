import { t } from '@/core/texts/translations';
import type { Submission } from '@/features/submit/submission';
import { getContactRoute } from '@/navigation/routeHelpers';
import type { Router } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { getSubmissionPath } from './getSubmissionPath';

interface FailureOptions {
  readonly router: Pick<Router, 'navigate'>;
  /** What the member would write to support about. */
  readonly subject: string;
}

/** Says that nothing was done about a submission, and offers to write to support. */
export async function showSubmissionFailure(
  submission: Pick<Submission, 'id' | 'submitter'>,
  { router, subject }: FailureOptions,
): Promise<void> {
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
