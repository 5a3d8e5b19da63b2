import type { CrashReporter, CrashReportOptions, RootView } from './crash.types';

export const Sentry: CrashReporter | null = null;

export function startCrashReports(_options: CrashReportOptions) {}

export function wrapRoot<Props extends Record<string, unknown>>(view: RootView<Props>): RootView<Props> {
  return view;
}
