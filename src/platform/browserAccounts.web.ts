/** The address of an account, or how else the sign-in ends. */
type AccountChoice = `${string}@${string}` | 'cancel' | 'fail';

declare global {
  interface Window {
    /** Browser tests choose here what comes of the next sign-ins with other companies' accounts. */
    pelgraAccounts?: { readonly google?: AccountChoice; readonly facebook?: AccountChoice };
  }
}

/** Gives the code of the chosen account, which the stand-in for the service knows; null when the member gives up. */
export function chooseAccount(provider: 'google' | 'facebook', code: string): string | null {
  const choice = window.pelgraAccounts?.[provider];
  if (choice === 'fail') throw new Error(`The sign-in with ${provider} failed`);
  if (choice === 'cancel') return null;
  return choice ? `${code}:${choice}` : code;
}
