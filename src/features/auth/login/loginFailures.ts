import { getApiUserErrorCode } from '@/core/api/ApiError';
import { isRecord } from '@/core/errors';
import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

/** Says what the member left out or got wrong. Its message is meant for them, and nobody else needs to know. */
export class LoginError extends Error {
  override readonly name = 'LoginError';
}

/** The service accepted the login, but what follows it failed. */
export class UnfinishedLoginError extends Error {
  override readonly name = 'UnfinishedLoginError';
}

const WRONG_PASSWORD = 'Email or password were incorrect. Try again.';

const namesByProvider: { readonly [type: string]: string | undefined } = {
  facebook: 'Facebook',
  apple: 'Apple',
  google: 'Google',
};

/** How analytics call an error. */
export function getErrorString(error: unknown): string {
  const { name, message } = isRecord(error) ? error : {};
  if (typeof name !== 'string' || typeof message !== 'string' || !name || !message) return 'Unknown error';
  const text = `${name}: ${message}`;
  return text.startsWith('ApiUserError: [formError]') ? WRONG_PASSWORD : text;
}

interface FailedLogin {
  readonly session: Session | null;
  readonly error: unknown;
  readonly method: 'email' | 'google' | 'facebook';
}

/** Takes note of a login that failed. What the member sees of it is up to the caller. */
export function handleFailedLogin({ session, error, method }: FailedLogin) {
  const text = getErrorString(error);
  void trackEvent(session ?? {}, { type: 'failedLogin', data: { error: text, method } });
  if (isRecord(error) && error.name !== 'LoginError' && text !== WRONG_PASSWORD)
    reportError(error, { extra: { method } });
}

/** What a provider told of somebody whom the service can't let in. */
export interface BadLoginData {
  readonly type: 'google' | 'facebook' | 'apple';
  readonly userId: string | null;
  readonly fullName: string | null;
  readonly email: string | null;
  /** Facebook tells whether there is a picture of the person. */
  readonly isSilhouette?: string | null;
}

export function handleFailedThirdPartyLogin(data: BadLoginData) {
  const { type } = data;
  void trackEvent({}, { type: 'failedSignup', data: { error: 'Third-party login failed', method: type } });
  reportError(new Error(`Third-party login failed with ${type}`), { extra: { ...data } });
  const provider = namesByProvider[type] ?? 'third-party provider';
  void showAlertDialog({
    title: t('somethingWentWrong'),
    message: t('failedThirdPartySignup', { provider }),
  });
}

const namesWithMessage: readonly unknown[] = [
  'LoginError',
  'EmailLookupError',
  'EmailAccountNotFound',
  'SignupError',
];

/** What the member reads about a failed login. */
export function getLoginErrorMessage(error: unknown): string {
  if (typeof error === 'string') return error;
  if (isRecord(error) && typeof error.message === 'string' && namesWithMessage.includes(error.name))
    return error.message;
  return t(getApiUserErrorCode(error) === 'formError' ? 'loginFailedPassword' : 'loginFailed');
}
