import { NavigationContext, StackActions } from '@react-navigation/native';
import { use } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import { getSubmissionListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

import { deleteSubmission } from '../deleteSubmission';
import type { Submission } from '../submission';

/** Deletes the submission of the editor, and leads to those that are left. */
export function useDiscarding({ id, submitter }: Pick<Submission, 'id' | 'submitter'>) {
  const apiClient = useApiClient();
  const router = useRouter();
  const navigation = use(NavigationContext);
  const { forgetPhotos } = useEditableWorkSetContext();
  const [req, actions] = useRequestReducer();

  /** Its own page, from where the member may have come, is no place to be any more either. */
  const leave = () => {
    const routes = navigation?.getState()?.routes ?? [];
    const isOnItsPage = routes.length > 2 && routes.at(-2)?.name === 'submission';
    if (isOnItsPage) navigation?.dispatch(StackActions.pop(2));
    else router.replace(getSubmissionListRoute({ slug: submitter.slug }));
  };

  const discard = async () => {
    actions.start();
    try {
      await deleteSubmission(apiClient, id);
      forgetPhotos();
      if (router.isFocused()) leave();
    } catch (error) {
      actions.fail(normalizeError(error));
    }
  };
  return [req, discard] as const;
}
