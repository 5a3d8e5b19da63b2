import { useEffect, useRef } from 'react';

import { useAppContext } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useFingerprintContext } from '@/core/session/FingerprintContext';
import { useSession } from '@/core/session/SessionProvider';
import { loginWithTokenAndUpdatePassword, verifyPasswordResetToken } from '@/features/auth/authApi';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';

import { useLoginAttempt } from '../useLoginAttempt';
import { getSessionInvite } from '../useSignupContext';

export interface PasswordResetLink {
  /** From the link that was mailed to the member. It works once. */
  readonly token: string;
  readonly source: string;
  readonly target: string;
  readonly inviteRecipientProfileId: number | null;
}

/** Checks a mailed link, and logs the member in with the password that they choose. */
export function usePasswordChange({ token, source, target, inviteRecipientProfileId }: PasswordResetLink) {
  const { apiClient } = useAppContext();
  const { getFingerprintData } = useFingerprintContext();
  const invite = getSessionInvite(useSession());
  const completeLogin = useLoginComplete();
  const isChangingRef = useRef(false);
  const [req, reqActions] = useRequestReducer<never>();
  const attempt = useLoginAttempt({ onComplete: completeLogin, onReturn: reqActions.reset });

  useEffect(() => {
    let isCurrent = true;
    verifyPasswordResetToken(apiClient, token).catch((error: unknown) => {
      // A change spends the token: a check that comes late would find it invalid.
      if (isCurrent && !isChangingRef.current) reqActions.fail(normalizeError(error));
    });
    return () => {
      isCurrent = false;
    };
  }, [apiClient, reqActions, token]);

  async function change(password: string) {
    if (req.loading) return; // the keyboard's own key is never disabled
    isChangingRef.current = true;
    reqActions.start();
    try {
      await attempt(token, async () => {
        const fingerprintData = await getFingerprintData();
        await loginWithTokenAndUpdatePassword(apiClient, { token, password, fingerprintData });
        return {
          type: 'login',
          method: 'password-reset',
          source: source || 'passwordReset',
          target,
          conversionBeforeEventType: 'viewedStartPage',
          inviteClaimed: invite?.token ?? false,
          inviteRecipientProfileId,
          viaWelcomeBack: false,
        };
      });
    } catch (error) {
      reqActions.fail(normalizeError(error));
    }
  }

  return { req, change };
}
