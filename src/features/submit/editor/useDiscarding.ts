import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import { getSubmissionListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

import { closeSubmissionScreens } from '../closeSubmissionScreens';
import { deleteSubmission } from '../deleteSubmission';
import type { Submission } from '../submission';

/** Deletes the submission of the editor, and leads back to where the member came from. */
export function useDiscarding({ id, submitter }: Pick<Submission, 'id' | 'submitter'>) {
  const apiClient = useApiClient();
  const router = useRouter();
  const { forgetPhotos } = useEditableWorkSetContext();
  const [req, actions] = useRequestReducer();

  const discard = async () => {
    actions.start();
    try {
      await deleteSubmission(apiClient, id);
      forgetPhotos();
      closeSubmissionScreens(id);
      if (router.isFocused()) router.replace(getSubmissionListRoute({ slug: submitter.slug }));
    } catch (error) {
      actions.fail(normalizeError(error));
    }
  };
  return [req, discard] as const;
}
