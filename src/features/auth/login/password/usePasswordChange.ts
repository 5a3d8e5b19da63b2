import { useEffect, useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { useAppContext } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { useFingerprintContext } from '@/core/session/FingerprintContext';
import { useSession } from '@/core/session/SessionProvider';
import { loginWithTokenAndUpdatePassword, verifyPasswordResetToken } from '@/features/auth/authApi';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';

import { UnfinishedLoginError } from '../loginFailures';
import { useLoginAttempt } from '../useLoginAttempt';
import { getSessionInvite } from '../useSignupContext';
import type { StartOrigin } from '../useStartParams';

export interface PasswordResetLink extends StartOrigin {
  /** From the link that was mailed to the member. It works once. */
  readonly token: string;
}

/** Checks a mailed link, and logs the member in with the password that they choose. */
export function usePasswordChange({ token, ...origin }: PasswordResetLink) {
  const { apiClient } = useAppContext();
  const { getFingerprintData } = useFingerprintContext();
  const invite = getSessionInvite(useSession());
  const completeLogin = useLoginComplete();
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
    await submit(() =>
      logIn().catch(async (error: unknown) => {
        // The password may be at fault, and the link still good.
        if (!(error instanceof UnfinishedLoginError)) setIsLinkBad(await isRefused(apiClient, token));
        throw error;
      }),
    );
  }

  return { req, isLinkBad, change };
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
