import { useApiClient } from '@/core/AppContext';
import { LEAVING, useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { closeSubmissionScreens } from '@/domain/submissions/closeSubmissionScreens';
import { deleteSubmission } from '@/domain/submissions/deleteSubmission';
import type { Submission } from '@/domain/submissions/submission';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import { getSubmissionListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

/** Deletes the submission of the editor, and leads back to where the member came from. */
export function useDiscarding({ id, submitter }: Pick<Submission, 'id' | 'submitter'>) {
  const apiClient = useApiClient();
  const router = useRouter();
  const { forgetPhotos } = useEditableWorkSetContext();
  const [req, submit] = useSubmitRequest();

  const discard = () =>
    submit(async () => {
      await deleteSubmission(apiClient, id);
      forgetPhotos();
      closeSubmissionScreens(id);
      if (router.isFocused()) router.replace(getSubmissionListRoute({ slug: submitter.slug }));
      return LEAVING;
    });
  return [req, discard] as const;
}
