import { captureException, getIsolationScope, init, wrap } from '@sentry/react-native';

import type { CrashReporter, CrashReportOptions, RootView } from './crash.types';

/** Null where there is no crash reporting. */
export const Sentry: CrashReporter | null = {
  configureScope: (change) => change(getIsolationScope()),
  captureException: (error, hint) => {
    captureException(error, hint);
  },
};

export function startCrashReports({ dsn, debug, beforeBreadcrumb }: CrashReportOptions) {
  init({ dsn, debug, beforeBreadcrumb: (breadcrumb) => beforeBreadcrumb(breadcrumb) });
}

/** Catches what fails while the root view is drawn. */
export function wrapRoot<Props extends Record<string, unknown>>(view: RootView<Props>): RootView<Props> {
  return wrap(view);
}
