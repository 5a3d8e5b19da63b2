/*
 * Starts the app. The session and the last screen are asked for first, so that those requests are
 * under way before the root is registered. Crash reports and the wrapper around the root component
 * hang on the same setting: without a DSN neither is used.
 */
import { handleInAppNotification } from '@/core/push/inAppNotifications';
import { askForSession } from '@/core/session/sessionAhead';
import { config } from '@/core/settings/config';
import { reportError } from '@/core/tracking/reportError';
import { cleanBreadcrumb } from '@/core/tracking/withoutSecrets';
import { startCrashReports, wrapRoot } from '@/platform/crash';
import { setForegroundHandler } from '@/platform/push';
import { registerRoot } from '@/platform/root';

import { NativeApp } from './NativeApp';
import { askForLastScreen } from './start/askAhead';

// Not awaited, so the start goes on meanwhile. A rejection is handled only after the code below
// has run through, when crash reports, if configured, have been started.
askForLastScreen(askForSession()).catch(reportError);
setForegroundHandler(handleInAppNotification);

if (config.sentryDsn) {
  startCrashReports({
    dsn: config.sentryDsn,
    debug: config.stage === 'development',
    beforeBreadcrumb: cleanBreadcrumb,
  });
}
registerRoot(config.sentryDsn ? wrapRoot(NativeApp) : NativeApp);
