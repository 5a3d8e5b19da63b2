/** Whom another company says a visitor is. */
interface Identity {
  readonly userId: string;
  readonly email: string | null;
  readonly fullName: string | null;
}

export type Provider = 'google' | 'facebook' | 'apple';

/** Members who come in without a password; a plain code means them. */
const USUAL: Readonly<Record<Provider, string>> = {
  google: 'saoirsekilbannon@example.com',
  facebook: 'dariomontalvetti@example.com',
  apple: 'dariomontalvetti@example.com',
};

/**
 * Reads a code that a provider gave the app. What follows a colon is the address of its owner, as in
 * "code:ana.silva@example.com"; "code:" is an account without one.
 */
export function readIdentity(provider: Provider, code: string): Identity {
  const email = /:(.*)$/.exec(code)?.[1] ?? USUAL[provider];
  return {
    userId: `${provider}-${email || 'nobody'}`,
    email: email || null,
    fullName: email ? getName(email) : null,
  };
}

/** "ana.silva@example.com" is Ana Silva. */
function getName(email: string): string {
  const words = (email.split('@')[0] ?? '').split(/[._-]+/).filter(Boolean);
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}
