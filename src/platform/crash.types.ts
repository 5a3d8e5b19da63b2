import type { ComponentType } from 'react';

export type RootView<Props extends Record<string, unknown>> = ComponentType<Props>;

export interface CrashReporter {
  configureScope(change: (scope: CrashScope) => void): void;
  captureException(
    error: unknown,
    hint?: { readonly contexts: { readonly data: Record<string, unknown> } },
  ): void;
}

export interface CrashScope {
  /** Whose reports follow; null after a logout. */
  setUser(user: { readonly id: string; readonly slug: string; readonly fullName: string } | null): unknown;
}
