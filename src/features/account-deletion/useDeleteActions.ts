import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { useRouter } from '@/navigation/router';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useAction } from '@/ui/dialogs/useAction';

import { addOrgProfileDeleteRequest, addProfileDeleteRequest, closePublisher } from './deleteRequestApi';
import type { DeleteWizardInfo } from './deleteRules';
import { DeleteRequestSource, type ProfileSupportRequest } from './supportRequest';

interface Farewell {
  readonly reason: string | null;
  readonly extraInfo: string | null;
}

/** What the wizard can do in the end. */
export function useDeleteActions() {
  const apiClient = useApiClient();
  const session = useLoggedInSession();
  const { refreshSession } = useSessionContext();
  const router = useRouter();
  const [isDeleting, runDeletion] = useAction(t('deleteRequestError'));
  const [isClosing, runClosure] = useAction(t('closePublicationError'));
  /** Whose requests have arrived: they stand, whatever becomes of the others. */
  const sentRef = useRef(new Map<string, ProfileSupportRequest>());

  function finish(message: string) {
    showActionFeedback({ type: 'info', message });
    if (router.isFocused()) navigateToPath('/my-profile'); // who left meanwhile stays where they are
    void refreshSession();
  }

  const catchUp = (error: unknown) => {
    void refreshSession(); // some of it may have happened
    throw error;
  };

  async function request({ slug, profileType }: Profile, farewell: Farewell) {
    const known = sentRef.current.get(slug);
    if (known) return known;
    const send = profileType === 'organization' ? addOrgProfileDeleteRequest : addProfileDeleteRequest;
    const requestSource = DeleteRequestSource.DeleteWizard;
    const sent = await send(apiClient, { slug, requestSource, sendDeleteEmail: true, ...farewell });
    sentRef.current.set(slug, sent);
    return sent;
  }

  /** Businesses first: without their owner nobody could ask for them. */
  async function submit({ info, orgsInfo, deleteType }: DeleteWizardInfo, farewell: Farewell) {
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
    if (deleteType === 'orgDelete') finish(t('businessProfileDeleted'));
    // Neither the wizard nor anything else of a member's is there to go back to.
    else navigationRef.current?.resetRoot({ index: 0, routes: [{ name: 'account-deleted-confirmation' }] });
  }

  async function closePublication(slug: string) {
    await closePublisher(apiClient, { slug });
    finish(t('publicationClosed'));
  }

  return {
    isBusy: isDeleting || isClosing,
    submit: (...wanted: Parameters<typeof submit>) => runDeletion(() => submit(...wanted).catch(catchUp)),
    closePublication: (slug: string) => runClosure(() => closePublication(slug).catch(catchUp)),
  };
}
