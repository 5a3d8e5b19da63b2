import { useEffect } from 'react';

import { useSessionRef } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { RouteName, RouteParams } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { readStartParams } from './readStartParams';
import type { useStartInvite } from './useStartInvite';

const SCREEN_CHANGE_MS = 400;

/** Without the invite, nobody is one of its recipients either. */
const NO_INVITE = { invite: null, inviteRecipientProfileId: null };

/** What a visitor does about the invite that brought them. */
export function useInviteSteps(inviteRequest: ReturnType<typeof useStartInvite>) {
  const { invite } = inviteRequest;
  const params = useRouteParams();
  const { inviteStep, inviteRecipientProfileId } = readStartParams(params);
  const routeName = useRoute().name as RouteName;
  const router = useRouter();
  const sessionRef = useSessionRef();

  const inviteLoaded = Boolean(invite);
  const isSubmission = Boolean(invite?.submission);
  const inviteRecipientSelected = inviteRecipientProfileId !== null;
  useEffect(() => {
    if (!inviteLoaded) return;
    const data = { inviteLoaded, inviteStep, inviteRecipientSelected, isSubmission };
    void trackEvent(sessionRef.current, { type: 'viewedInviteStep', data });
  }, [inviteLoaded, inviteStep, inviteRecipientSelected, isSubmission, sessionRef]);

  /** Each step is a screen of its own: the visitor can go back. */
  const goOn = (changes: RouteParams) => router.navigate({ routeName, params: { ...params, ...changes } });

  return {
    goOn,

    complete: (profileId: number | null) => {
      const recipient = invite?.recipients.find(({ profile }) => profile.id === profileId);
      const isClaimed = recipient && recipient.profile.securityLevel !== UnclaimedLevel;
      const intent = isClaimed ? 'login' : 'signup';
      void trackEvent(sessionRef.current, { type: 'completedInvite', data: { intent, isSubmission } });
      goOn({ inviteComplete: true, intent, ...(profileId && { inviteRecipientProfileId: profileId }) });
    },

    /** The visitor goes on without it, and no signup claims it. */
    decline: async () => {
      void trackEvent(sessionRef.current, { type: 'clearedInvite' });
      router.replaceParams(NO_INVITE);
      try {
        await inviteRequest.clear();
      } catch (failure) {
        reportError(failure);
        showActionFeedback({ type: 'error', message: t('somethingWentWrong') });
      }
    },

    leaveBadLink: () => {
      router.replaceParams(NO_INVITE);
      setTimeout(inviteRequest.forget, SCREEN_CHANGE_MS);
    },
  };
}
