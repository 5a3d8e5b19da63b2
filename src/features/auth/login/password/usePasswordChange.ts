import { useEffect, useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { useAppContext } from '@/core/AppContext';
import { LEAVING, useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { useFingerprintContext } from '@/core/session/FingerprintContext';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import {
  loginWithTokenAndUpdatePassword,
  updatePasswordWithToken,
  verifyPasswordResetToken,
} from '@/features/auth/authApi';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';
import { useRouter } from '@/navigation/router';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { UnfinishedLoginError } from '../loginFailures';
import { useLoginAttempt } from '../useLoginAttempt';
import { getSessionInvite } from '../useSignupContext';
import type { StartOrigin } from '../useStartParams';

export interface PasswordResetLink extends StartOrigin {
  /** From the link that was mailed to the member. It works once. */
  readonly token: string;
  /** Somebody is logged in here, and may have another account than the one that the link is for. */
  readonly isMember: boolean;
}

/** Checks a mailed link, and takes the password that is chosen. A visitor is logged in with it. */
export function usePasswordChange({ token, isMember, ...origin }: PasswordResetLink) {
  const { apiClient } = useAppContext();
  const { getFingerprintData } = useFingerprintContext();
  const invite = getSessionInvite(useSession());
  const completeLogin = useLoginComplete();
  const router = useRouter();
  const isChangingRef = useRef(false);
  const useOfLinkRef = useRef<UseOfLink>({ wasGood: false, lostPassword: null });
  const [req, submit, { reset }] = useSubmitRequest();
  const [isLinkBad, setIsLinkBad] = useState(false);
  const attempt = useLoginAttempt({ onComplete: completeLogin, onReturn: reset });

  useEffect(() => {
    let isCurrent = true;
    void checkLink(apiClient, token).then((isGood) => {
      if (isGood) useOfLinkRef.current.wasGood = true;
      // A change spends the token: a check that comes late would find it invalid.
      if (isCurrent && !isChangingRef.current) setIsLinkBad(isGood === false);
    });
    return () => {
      isCurrent = false;
    };
  }, [apiClient, token]);

  async function change(password: string) {
    if (req.loading) return; // the keyboard's own key is never disabled
    isChangingRef.current = true;
    const logIn = () =>
      attempt(token, async () => {
        const fingerprintData = await getFingerprintData();
        await loginWithTokenAndUpdatePassword(apiClient, { token, password, fingerprintData });
        return {
          ...origin,
          type: 'login',
          method: 'password-reset',
          source: origin.source || 'passwordReset',
          inviteClaimed: invite?.token ?? false,
        };
      });
    const save = async () => {
      const hasMemberLeft = apiClient.watchMember();
      const fingerprintData = await getFingerprintData();
      await savePassword(apiClient, { token, password, fingerprintData }, useOfLinkRef.current);
      if (hasMemberLeft()) return null;
      showActionFeedback({ type: 'info', message: t('passwordUpdated') });
      if (!router.isFocused()) return null;
      router.back();
      return LEAVING;
    };
    await submit(() =>
      (isMember ? save() : logIn()).catch(async (error: unknown) => {
        // The password may be at fault, and the link still good.
        if (!(error instanceof UnfinishedLoginError))
          setIsLinkBad((await checkLink(apiClient, token)) === false);
        throw error;
      }),
    );
  }

  return { req, isLinkBad, change };
}

interface UseOfLink {
  wasGood: boolean;
  /** What was sent last without an answer. */
  lostPassword: string | null;
}

/** When the answer gets lost, the link tells what came of it, also at the next try: a new password spends it. */
async function savePassword(
  apiClient: ApiClient,
  change: Parameters<typeof updatePasswordWithToken>[1],
  link: UseOfLink,
) {
  try {
    await updatePasswordWithToken(apiClient, change);
  } catch (error) {
    if (isUnanswered(error)) link.lostPassword = change.password;
    const mayBeSaved = link.wasGood && link.lostPassword === change.password;
    if (!mayBeSaved || (await checkLink(apiClient, change.token)) !== false) throw error;
  }
}

/** Whether a link still serves, or null without an answer: then it counts as good. */
async function checkLink(apiClient: ApiClient, token: string): Promise<boolean | null> {
  try {
    await verifyPasswordResetToken(apiClient, token);
    return true;
  } catch (error) {
    return isUnanswered(error) ? null : false;
  }
}
