import { config } from '@/core/config';
import { handleInAppNotification } from '@/core/inAppNotifications';
import { cleanBreadcrumb } from '@/core/withoutSecrets';
import { startCrashReports, wrapRoot } from '@/platform/crash';
import { setForegroundHandler } from '@/platform/push';
import { registerRoot } from '@/platform/root';

import { NativeApp } from './NativeApp';

setForegroundHandler(handleInAppNotification);

if (config.sentryDsn) {
  startCrashReports({
    dsn: config.sentryDsn,
    debug: config.stage === 'development',
    beforeBreadcrumb: cleanBreadcrumb,
  });
}
registerRoot(config.sentryDsn ? wrapRoot(NativeApp) : NativeApp);
