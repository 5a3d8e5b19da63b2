import { appRelease } from '@/platform/appRelease';

import { config } from './config';

export function getAppVersionString(): string {
  return `${config.stage} ${appRelease.version} (${appRelease.build}) / ${config.appVersion}`;
}
