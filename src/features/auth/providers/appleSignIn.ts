import { type AppleSignIn, preload, signIn } from '@/platform/appleAccount';

export interface AppleAuthResult extends AppleSignIn {
  readonly isFake?: boolean;
}

export const preloadAppleSignIn = (): Promise<void> => preload();
export const signInWithApple = (): Promise<AppleAuthResult> => signIn();
