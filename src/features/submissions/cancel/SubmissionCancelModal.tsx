import { useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { change } from '@/core/requests/changes';
import { sendUnlessDone } from '@/core/requests/refusals';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';
import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { fetchDetailedSubmission } from '@/domain/submissions/submissionApi';
import { getSubmissionThings } from '@/domain/submissions/submissionThings';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { Field } from '@/ui/controls/Field';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { showSubmissionFailure } from '../showSubmissionFailure';

interface CancelForm {
  readonly customMessage?: string;
}

interface SubmissionCancelModalProps {
  readonly submission: Submission;
  readonly onClose: () => void;
}

/** Takes a submission back; once the publisher has accepted it, asks them to let go of it. */
export function SubmissionCancelModal({ submission, onClose }: SubmissionCancelModalProps) {
  const apiClient = useApiClient();
  const router = useRouter();
  const [submitState, submit] = useSubmitRequest();
  const reason = `cancel-reason/${submission.id}`;
  const [defaultValues] = useState(() => ({ customMessage: readText(getUnsent(reason)) ?? undefined }));

  const takeBack = ({ customMessage }: CancelForm) => {
    const isAccepted = submission.status === 'accepted';
    const send = isAccepted ? askToCancel : cancel;
    const message = t(isAccepted ? 'requestSubmitted' : 'submissionCanceled');
    return submit(async () => {
      try {
        await send(apiClient, submission, customMessage);
        dropUnsent(reason);
        showActionFeedback({ type: 'info', message });
      } catch (error) {
        void showSubmissionFailure(submission, {
          error,
          router,
          subject: `Problem requesting cancel for submission ${submission.id}`,
        });
      }
    });
  };

  return (
    <FormModal<CancelForm>
      cancelLabel={t('cancel')}
      defaultValues={defaultValues}
      // Also when it fails the form closes: it may be opened again.
      onChange={({ customMessage }) =>
        customMessage ? keepUnsent(reason, customMessage) : dropUnsent(reason)
      }
      onClose={onClose}
      onSubmit={takeBack}
      submitLabel={t('submit')}
      submitState={submitState}
      title={t('cancelSubmission')}
    >
      <Field label={t('whyWouldYouLikeToCancel')}>
        <Textarea minHeight={200} name="customMessage" placeholder={t('enterAReason')} />
      </Field>
    </FormModal>
  );
}

/** A colleague may have done it a moment before, or an earlier try whose answer got lost. */
const cancel = (apiClient: ApiClient, { id }: Submission, customMessage?: string) =>
  change(getSubmissionThings(id).status, () =>
    sendUnlessDone(
      () => apiClient.post(apiPath`/v2/submissions/${id}/cancel`, { customMessage }),
      async () => (await fetchDetailedSubmission(apiClient, id)).status === 'canceled',
    ),
  );

const askToCancel = (apiClient: ApiClient, { id }: Submission, reason?: string) =>
  change(getSubmissionThings(id).messages, () =>
    apiClient.post(apiPath`/v2/submissions/${id}/send-message`, {
      body: reason?.trim()
        ? `Please cancel my submission for the following reason:\n\n${reason}`
        : 'Please cancel my submission',
    }),
  );
