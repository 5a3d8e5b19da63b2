import isDeepEqual from 'fast-deep-equal';
import { useRef, useState } from 'react';

import { useAppContext } from '@/core/AppContext';
import { isRecord, normalizeError } from '@/core/errors';
import type { RequestActions } from '@/core/requests/useRequestReducer';
import {
  type GoogleAuthResult,
  isGoogleAuthSuccessResult,
  signOutGoogleUser,
} from '@/core/session/googleAuth';
import { useSession, useSessionRef } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import {
  type AuthIntent,
  type SignupResult,
  signUpWithGoogle,
  signupWithFacebook,
} from '@/features/auth/authApi';
import { type BadLoginData, handleFailedLogin } from '@/features/auth/login/loginFailures';
import {
  getSessionInvite,
  useSignupContext,
  type SignupOrigin,
} from '@/features/auth/login/useSignupContext';
import { useRefocused } from '@/navigation/focus';

import type { FacebookAuthResult } from './facebookLogin';
import type { OnProviderStateChange } from './providerButton';

type Provider = 'google' | 'facebook';

export const providerNames: Readonly<Record<Provider, string>> = { google: 'Google', facebook: 'Facebook' };

export type OnLoggedIn = (
  type: AuthIntent,
  method: Provider,
  /** The token of the invite that the login claimed. */
  inviteClaimed: string | boolean,
) => Promise<void> | void;

export interface ThirdPartyLogin extends SignupOrigin {
  readonly reqActions: RequestActions<unknown>;
  readonly intent: AuthIntent;
  /** The unclaimed profile that the visitor says is theirs. */
  readonly claimProfileSlug?: string;
  /** Follows a login that the service accepted; the buttons stay busy until it leads away, or fails. */
  readonly onLoggedIn: OnLoggedIn;
  /** Hears of accounts that the service can't let in. True says that the member was told. */
  readonly onBadLoginData?: (data: BadLoginData) => boolean;
}

/** Takes what the provider buttons report to the service. */
export function useThirdPartyLogin(login: ThirdPartyLogin) {
  const { reqActions, intent, source, claimProfileSlug, onLoggedIn, onBadLoginData } = login;
  const { apiClient } = useAppContext();
  const sessionRef = useSessionRef();
  const invite = getSessionInvite(useSession());
  const readContext = useSignupContext(login);
  const [unknownProvider, setUnknownProvider] = useState<Provider | null>(null);
  const isFinishedRef = useRef(false);
  useRefocused(() => {
    if (isFinishedRef.current) reqActions.reset(); // back from where the login led to
  });

  function fail(method: Provider, error: unknown) {
    handleFailedLogin({ session: null, error, method });
    reqActions.fail(normalizeError(error));
  }

  /** Choosing an account takes a while, in which somebody else may claim the profile. */
  async function isClaimLost(): Promise<boolean> {
    if (!claimProfileSlug) return false;
    const profile = await fetchProfileDetail({ apiClient, slug: claimProfileSlug }).catch(() => null);
    return profile !== null && profile.securityLevel !== UnclaimedLevel;
  }

  function handleRefusal(method: Provider, error: unknown, hasLostClaim: boolean) {
    const { errorType, data } = getApiErrorTypeAndData(error);
    // The phone would take the same account again, without a question.
    if (method === 'google') void signOutGoogleUser();
    if (errorType === 'userLoginNotFound' && hasLostClaim) {
      reqActions.fail(new Error(t('profileClaimedMeanwhile')));
      return;
    }
    if (errorType === 'userLoginNotFound') {
      void trackEvent(sessionRef.current, { type: 'failedLoginIntent', data: { method, source } });
      setUnknownProvider(method);
      reqActions.reset();
      return;
    }
    const isBadData = errorType === (method === 'google' ? 'badSignupData' : 'badFacebookData');
    if (isBadData && onBadLoginData?.(readBadLoginData(method, data))) reqActions.reset();
    else fail(method, error);
  }

  async function signUp(method: Provider, send: (wanted: AuthIntent) => Promise<SignupResult | null>) {
    isFinishedRef.current = false;
    // Members still get in then, and nobody else ends up with an empty profile instead.
    const hasLostClaim = await isClaimLost();
    const wanted = hasLostClaim ? 'login' : intent;
    let result: SignupResult | null;
    try {
      result = await send(wanted);
    } catch (error) {
      handleRefusal(method, error, hasLostClaim);
      return;
    }
    const claimed = (method === 'facebook' && invite?.token) || result?.inviteClaimed || false;
    const type = result?.isNewProfile ? 'signup' : 'login';
    try {
      await onLoggedIn(type, method, claimed);
      isFinishedRef.current = true;
    } catch (error) {
      fail(method, error);
    }
  }

  function follow<Result>(
    method: Provider,
    [current, previous]: Parameters<OnProviderStateChange<Result>>,
    onResult: (result: Result) => void,
  ) {
    const hasResult = current.data !== null && !isDeepEqual(current.data, previous?.data);
    if (current.loading || hasResult) {
      reqActions.start();
      if (hasResult) onResult(current.data!);
    } else if (current.error) fail(method, current.error);
    else reqActions.reset();
  }

  const onGoogleAuthStateChange: OnProviderStateChange<GoogleAuthResult> = (...states) =>
    follow('google', states, (result) => {
      if (!isGoogleAuthSuccessResult(result)) {
        reqActions.reset();
        return;
      }
      void signUp('google', async (wanted) => {
        const { inviteAlreadyClaimed: _unasked, ...context } = await readContext();
        return signUpWithGoogle(apiClient, { ...context, intent: wanted, result, claimProfileSlug });
      });
    });

  const onFacebookAuthStateChange: OnProviderStateChange<FacebookAuthResult> = (...states) =>
    follow('facebook', states, (result) => {
      void signUp('facebook', async (wanted) =>
        signupWithFacebook(apiClient, {
          ...(await readContext()),
          intent: wanted,
          result,
          claimProfileSlug,
        }),
      );
    });

  return {
    onGoogleAuthStateChange,
    onFacebookAuthStateChange,
    /** Has no account here for the member's intent to log in. */
    unknownProvider,
    forgetUnknownProvider: () => setUnknownProvider(null),
  };
}

function getApiErrorTypeAndData(error: unknown) {
  const json = isRecord(error) && isRecord(error.json) ? error.json : {};
  const data = isRecord(json.data) ? json.data : null;
  return { errorType: typeof data?.errorType === 'string' ? data.errorType : 'unknown', data };
}

function readBadLoginData(type: Provider, data: Record<string, unknown> | null): BadLoginData {
  const identity = toRecord(data?.[`${type}Data`]);
  if (type === 'google') {
    const { userId, fullName, email } = identity;
    return { type, userId: toText(userId), fullName: toText(fullName), email: toText(email) };
  }
  const { id, name, email, picture } = identity;
  const pictureData = isRecord(picture) ? picture.data : null;
  return {
    type,
    userId: toText(id),
    fullName: toText(name),
    email: toText(email),
    isSilhouette: isRecord(pictureData) ? toText(pictureData.is_silhouette) : 'false',
  };
}

const toRecord = (value: unknown) => (isRecord(value) ? value : {});

const toText = (value: unknown): string | null =>
  ['string', 'number', 'boolean'].includes(typeof value) ? String(value) : null;
