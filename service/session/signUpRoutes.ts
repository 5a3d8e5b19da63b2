import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Handler, Routes } from '../server/router';
import { accounts, checkNewPassword, hasAccount } from './accounts';
import { connect, type Identity, type Provider, readIdentity } from './identities';
import { getToken } from './loginRoutes';
import { mailedTokens } from './mails';
import { comeIn, signUp } from './signUp';

/** Ways in that make an account where there is none. */
export const signUpRoutes: Routes = {
  'POST /v2/email-signup': (call) => {
    const email = call.bodyText('email')?.trim() ?? '';
    if (!/^\S+@\S+\.\S+$/.test(email)) throw new Refusal('userError', 'Please enter a valid email address.');
    const password = checkNewPassword(call.bodyText('password') ?? '');
    const known = call.db.get(accounts).byEmail(email);
    if (known && hasAccount(known))
      throw new Refusal('userError', 'You already have an account.', 'emailAlreadyInUse');

    const result = signUp(call, { email });
    call.db.get(accounts).setPassword(call.member, password);
    return result;
  },

  'POST /v2/token-signup': (call) => {
    const token = call.bodyText('token');
    const good = getToken(call, token, 'login');
    call.db.get(mailedTokens).delete(token ?? '');
    return comeIn(call, good);
  },

  'POST /v2/google-signup': comeInWith(
    'google',
    'authCode',
    'badSignupData',
    ({ userId, fullName, email }) => ({
      googleData: { userId, fullName, email },
    }),
  ),
  'POST /v2/facebook-signup': comeInWith(
    'facebook',
    'token',
    'badFacebookData',
    ({ userId, fullName, email }) => ({
      facebookData: { id: userId, name: fullName, email, picture: { data: { is_silhouette: true } } },
    }),
  ),
  'POST /v2/apple-signup': comeInWith('apple', 'identityToken', 'badSignupData', () => ({})),
};

/** `codeField` holds what the provider gave the app; `describe` says what is known of somebody who can't be let in. */
function comeInWith(
  provider: Provider,
  codeField: string,
  badDataError: string,
  describe: (identity: Identity) => Readonly<Record<string, unknown>>,
): Handler {
  return (call: Call) => {
    const identity = readIdentity(provider, call.bodyText(codeField));
    const { fullName } = identity;
    const owner = call.db.get(accounts).byIdentity(identity);
    const email = identity.email ?? owner?.account.email;
    if (!email)
      throw new Refusal('userError', 'This account has no email address.', badDataError, describe(identity));
    const known = owner ?? call.db.get(accounts).byEmail(email);
    if (call.body.intent === 'login' && !(known && hasAccount(known)))
      throw new Refusal('userError', 'Nobody here has this address.', 'userLoginNotFound');

    const result = comeIn(call, { email, fullName, provider }, known);
    connect(call.member, identity);
    return result;
  };
}
