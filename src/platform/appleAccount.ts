/** Android has no sign-in of Apple's own: nothing can be prepared, and nobody comes in. */
const unavailable = () => Promise.reject(new Error('Sign in with Apple is not available on this device'));

export interface AppleSignIn {
  readonly type: string;
  readonly appId?: string;
  readonly token?: string;
}

export const preload: () => Promise<void> = unavailable;
export const signIn: () => Promise<AppleSignIn> = unavailable;
