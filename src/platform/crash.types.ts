import type { ComponentType } from 'react';

export type RootView<Props extends Record<string, unknown>> = ComponentType<Props>;

export interface CrashReportOptions {
  readonly dsn: string;
  readonly debug: boolean;
  /** Takes out of the steps before a crash what is nobody else's business. */
  readonly beforeBreadcrumb: <TBreadcrumb extends Breadcrumb>(breadcrumb: TBreadcrumb) => TBreadcrumb;
}

/** One of the last steps before a crash, such as a request or a line of the console. */
export interface Breadcrumb {
  readonly category?: string;
  readonly message?: string;
  readonly data?: Readonly<Record<string, unknown>>;
}

export interface CrashReporter {
  configureScope(change: (scope: CrashScope) => void): void;
  captureException(
    error: unknown,
    hint?: { readonly contexts: { readonly data: Record<string, unknown> } },
  ): void;
}

interface CrashScope {
  /** Whose reports follow; null after a logout. */
  setUser(user: { readonly id: string; readonly slug: string; readonly fullName: string } | null): unknown;
}
