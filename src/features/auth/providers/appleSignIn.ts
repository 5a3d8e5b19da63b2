import type { AppleSignIn } from '@/platform/appleAccount';

export { preload as preloadAppleSignIn, signIn as signInWithApple } from '@/platform/appleAccount';

export interface AppleAuthResult extends AppleSignIn {
  readonly isFake?: boolean;
}
