import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile } from '@/features/profile/profile';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { useRouter } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { addOrgProfileDeleteRequest, addProfileDeleteRequest, closePublisher } from './deleteRequestApi';
import type { DeleteWizardInfo } from './deleteRules';
import { DeleteRequestSource, type ProfileSupportRequest } from './supportRequest';

interface Farewell {
  readonly reason: string | null;
  readonly extraInfo: string | null;
}

/** What the wizard can do in the end. One thing at a time. */
export function useDeleteActions() {
  const apiClient = useApiClient();
  const session = useLoggedInSession();
  const { refreshSession } = useSessionContext();
  const router = useRouter();
  const [{ loading }, actions] = useRequestReducer<null>();
  const isBusyRef = useRef(false);
  /** Whose requests have arrived: they stand, whatever becomes of the others. */
  const sentRef = useRef(new Map<string, ProfileSupportRequest>());

  /** Who left while they waited stays where they are. */
  const leave = () => {
    if (router.isFocused()) navigateToPath('/my-profile');
  };

  async function run(errorText: 'deleteRequestError' | 'closePublicationError', act: () => Promise<void>) {
    if (isBusyRef.current) return; // the screen still shows what the first of two quick taps saw
    isBusyRef.current = true;
    actions.start();
    try {
      await act();
      actions.success();
    } catch (error) {
      actions.fail(normalizeError(error));
      reportError(error);
      void showAlertDialog({ title: t('somethingWentWrong'), message: t(errorText) });
      void refreshSession(); // some of it may have happened
    }
    isBusyRef.current = false;
  }

  async function request({ slug, profileType }: Profile, farewell: Farewell) {
    const known = sentRef.current.get(slug);
    if (known) return known;
    const send = profileType === 'organization' ? addOrgProfileDeleteRequest : addProfileDeleteRequest;
    const requestSource = DeleteRequestSource.DeleteWizard;
    const sent = await send(apiClient, { slug, requestSource, sendDeleteEmail: true, ...farewell });
    sentRef.current.set(slug, sent);
    return sent;
  }

  return {
    isBusy: loading,

    /** Businesses first: without their owner nobody could ask for them. */
    submit: ({ info, orgsInfo, deleteType }: DeleteWizardInfo, farewell: Farewell) =>
      run('deleteRequestError', async () => {
        for (const org of orgsInfo) await request(org.info.profile, farewell);
        const { id, requestStatus, profile } = await request(info.profile, farewell);
        void trackEvent(session, {
          type: 'submittedProfileDeleteRequest',
          data: {
            reason: farewell.reason,
            extraInfo: null, // what the member wrote is for our team alone
            deleteType,
            forProfileSecurityLevel: profile.securityLevel,
            forProfileId: profile.id,
            forProfileSlug: profile.slug,
            deleteRequestId: id,
            deleteRequestStatus: requestStatus,
          },
        });
        if (deleteType !== 'orgDelete') {
          // Neither the wizard nor anything else of a member's is there to go back to.
          navigationRef.current?.resetRoot({ index: 0, routes: [{ name: 'account-deleted-confirmation' }] });
          return;
        }
        showActionFeedback({ type: 'info', message: t('businessProfileDeleted') });
        leave();
        void refreshSession();
      }),

    closePublication: (slug: string) =>
      run('closePublicationError', async () => {
        await closePublisher(apiClient, { slug });
        showActionFeedback({ type: 'info', message: t('publicationClosed') });
        leave();
        void refreshSession();
      }),
  };
}
