import type { CrashReporter, RootView } from './crash.types';

export const Sentry: CrashReporter | null = null;

export function startCrashReports(_options: { readonly dsn: string; readonly debug: boolean }) {}

export function wrapRoot<Props extends Record<string, unknown>>(view: RootView<Props>): RootView<Props> {
  return view;
}
