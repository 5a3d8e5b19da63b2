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
  const [req, submit, { reset }] = useSubmitRequest();
  const [isLinkBad, setIsLinkBad] = useState(false);
  const attempt = useLoginAttempt({ onComplete: completeLogin, onReturn: reset });

  useEffect(() => {
    let isCurrent = true;
    void isRefused(apiClient, token).then((isBad) => {
      // A change spends the token: a check that comes late would find it invalid.
      if (isCurrent && !isChangingRef.current) setIsLinkBad(isBad);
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
      await savePassword(apiClient, { token, password, fingerprintData: await getFingerprintData() });
      if (hasMemberLeft()) return null;
      showActionFeedback({ type: 'info', message: t('passwordUpdated') });
      if (!router.isFocused()) return null;
      router.back();
      return LEAVING;
    };
    await submit(() =>
      (isMember ? save() : logIn()).catch(async (error: unknown) => {
        // The password may be at fault, and the link still good.
        if (!(error instanceof UnfinishedLoginError)) setIsLinkBad(await isRefused(apiClient, token));
        throw error;
      }),
    );
  }

  return { req, isLinkBad, change };
}

/** When the answer gets lost, the link tells what came of it: a new password spends it. */
async function savePassword(apiClient: ApiClient, change: Parameters<typeof updatePasswordWithToken>[1]) {
  try {
    await updatePasswordWithToken(apiClient, change);
  } catch (error) {
    if (!isUnanswered(error) || !(await isRefused(apiClient, change.token))) throw error;
  }
}

/** Without an answer nobody knows; then the link counts as good. */
async function isRefused(apiClient: ApiClient, token: string): Promise<boolean> {
  try {
    await verifyPasswordResetToken(apiClient, token);
    return false;
  } catch (error) {
    return !isUnanswered(error);
  }
}
