import { useReducer, useRef, useState } from 'react';

import { useAppContext } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { loadAndGetFingerprintData } from '@/core/session/session';
import { isValidEmail } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { type EmailLookupResult, fetchEmailLookup, loginWithEmail } from '@/features/auth/authApi';

import { handleFailedLogin, LoginError, UnfinishedLoginError } from '../loginFailures';
import { useLoginAttempt } from '../useLoginAttempt';

/** With a password, or by another way that the account has. */
export type SubmitType = 'password' | 'passwordless';

export interface Credentials {
  readonly type: SubmitType;
  readonly email: string;
  readonly password: string;
}

export interface LoginState {
  readonly submitType: SubmitType | null;
  /** The last one. Once it knows the address, the member is offered ways in without a password. */
  readonly lookupResult: EmailLookupResult | null;
  readonly error: Error | null;
  readonly loading: SubmitType | null;
}

class EmailLookupError extends Error {
  override readonly name = 'EmailLookupError';
}

class EmailAccountNotFound extends Error {
  override readonly name = 'EmailAccountNotFound';
}

class NoPasswordError extends Error {
  override readonly name = 'NoPasswordError';
}

interface EmailLoginOptions {
  readonly initialEmail: string;
  readonly initialLookupResult: EmailLookupResult | null;
  /** Follows a login that the service accepted. */
  readonly onLogin: () => Promise<void>;
}

/** Logs in with an address and its password, once the service has said what ways in the address has. */
export function useEmailLogin({ initialEmail, initialLookupResult, onLogin }: EmailLoginOptions) {
  const { apiClient } = useAppContext();
  const [loginState, change] = useReducer(loginReducer, initialLookupResult, getInitialState);
  /** What the next form starts with. Typing redraws nothing. */
  const [email, setEmail] = useState(initialEmail);
  const typedEmailRef = useRef(initialEmail);
  const attempt = useLoginAttempt({
    onComplete: onLogin,
    onReturn: () => change({ error: null, loading: null }),
  });

  function refuse(error: Error) {
    void trackEvent({}, { type: 'failedEmailLookup', data: { error: error.message } });
    change({ error, loading: null });
  }

  async function logIn({ email: address, password }: Credentials) {
    try {
      await attempt(JSON.stringify([address, password]), async () => {
        const fingerprintData = await loadAndGetFingerprintData();
        await loginWithEmail(apiClient, { email: address, password, fingerprintData });
      });
    } catch (error) {
      const cause = error instanceof UnfinishedLoginError ? error.cause : error;
      handleFailedLogin({ session: null, error: cause, method: 'email' });
      change({ error: normalizeError(error), loading: null });
    }
  }

  async function submit(credentials: Credentials) {
    const { type, email: address, password } = credentials;
    if (!isValidEmail(address)) {
      refuse(new EmailLookupError(t('enterEmail')));
      return;
    }

    change({ submitType: type, loading: type });
    let lookupResult: EmailLookupResult;
    try {
      lookupResult = await fetchEmailLookup(apiClient, address);
    } catch (error) {
      refuse(normalizeError(error));
      return;
    }
    void trackEvent({}, { type: 'emailLookedUp', data: { ...lookupResult } });

    if (!lookupResult.hasEmail) {
      refuse(new EmailAccountNotFound(t('accountNotFoundWithEmail')));
    } else if (!lookupResult.hasPassword || type === 'passwordless') {
      const error = lookupResult.hasPassword ? null : new NoPasswordError('The account has no password');
      setEmail(address);
      change({ lookupResult, loading: null, ...(error && { error }) });
    } else if (!password) {
      refuse(new LoginError(t('enterAPassword')));
    } else {
      await logIn(credentials);
    }
  }

  return {
    loginState,
    email,
    getTypedEmail: () => typedEmailRef.current,
    noteTypedEmail: (typed: string) => {
      typedEmailRef.current = typed;
    },
    submit,
    /** Back to the form with a password. */
    cancel: () => change({ lookupResult: null, error: null, loading: null }),
  };
}

function loginReducer(state: LoginState, changes: Partial<LoginState>): LoginState {
  return { ...state, ...changes };
}

function getInitialState(lookupResult: EmailLookupResult | null): LoginState {
  return { submitType: null, lookupResult, error: null, loading: null };
}
