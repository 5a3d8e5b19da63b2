import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { makeOnce } from '@/core/requests/makeOnce';
import type { LoggedInSession } from '@/core/session/session';
import { canMakeSubmissionPayments } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { completeSubmission, fetchDetailedSubmission } from '@/domain/submissions/submissionApi';
import { getSubmissionRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import type { Router } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { isSubmissionPaymentDue } from '../isSubmissionPaymentDue';
import { trackFinishedSubmission } from '../trackFinishedSubmission';
import type { SubmitChoices } from './SubmitChecklistAndButtonsSection';

interface FinishedSubmission extends SubmitChoices {
  readonly editorSession: LoggedInSession;
  readonly submission: Submission;
}

/** Sends a submission, or leads to its payment. One that was sent before is only left. */
export async function handleSubmit(
  apiClient: ApiClient,
  router: Pick<Router, 'navigate' | 'isFocused'>,
  finished: FinishedSubmission,
): Promise<void> {
  // Who went elsewhere meanwhile stays there, and finds the submission in their list.
  const goOn = (route: RouteRecord) => {
    if (router.isFocused()) router.navigate(route);
  };
  const { submission, copyrightDeclared } = finished;
  const { id: submissionId, status, submitter } = submission;
  const isUnfinished = status === 'unfinished';
  if (isUnfinished) {
    const path = apiPath`/v2/submissions/${submissionId}/validate`;
    await apiClient.post(path, { copyrightHolder: copyrightDeclared });
  }

  if (isSubmissionPaymentDue(finished)) {
    if (!canMakeSubmissionPayments()) refusePayment();
    goOn({
      routeName: 'submission-checkout',
      params: { submissionId, copyrightHolder: copyrightDeclared },
    });
    return;
  }

  const params = { slug: submitter.slug, submissionId };
  if (!isUnfinished) {
    goOn(getSubmissionRoute(params));
    return;
  }
  await completeOnce(apiClient, submissionId, copyrightDeclared ? { copyrightHolder: true } : {});
  trackFinishedSubmission(finished.editorSession, submission, finished.selectedPricingOption);
  goOn({ routeName: 'submission-received', params });
}

/** The store's rules: what is paid for in the app would have to be paid through the store. */
function refusePayment(): never {
  const title = t('paidOptionsNotAvailable');
  void showAlertDialog({ title, message: t('paidOptionsNotAvailableDesc', { platform: 'Android' }) });
  throw new Error(title);
}

/** Sends a submission to its publisher, and never a second time because an answer got lost. */
function completeOnce(
  apiClient: ApiClient,
  submissionId: number,
  body: Parameters<typeof completeSubmission>[2],
): Promise<unknown> {
  return makeOnce<unknown>(`submission/${submissionId}/sent`, {
    before: null,
    async find() {
      const { status } = await fetchDetailedSubmission(apiClient, submissionId);
      return status !== 'unfinished' && status !== 'deleted';
    },
    make: () => completeSubmission(apiClient, submissionId, body),
  });
}
