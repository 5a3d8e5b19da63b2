import { localHost, settings } from '@/platform/settings';

import { type Stage, type StageSettings, stageSettings } from './stageSettings';

export interface Config extends Readonly<StageSettings> {
  readonly stage: Stage;
  /** The version of this client's interface, for the service and the version line. */
  readonly appVersion: number;
}

export const stage = getStage(settings.stage || 'production');

/** The web page that runs the app; the phone has none. */
export const currentWebUrl: string | null = null;

/** The machine that serves the app in development, without a port. */
export const localNetworkUrl = localHost;

export const config: Config = Object.freeze({ ...stageSettings[stage], stage, appVersion: 14 });

function getStage(name: string): Stage {
  if (!Object.hasOwn(stageSettings, name)) throw new Error(`Invalid STAGE: ${name}`);
  return name as Stage;
}

const JOBS_LAUNCH_DATE = Date.parse('2024-12-09T09:00:00-05:00');

export function getJobsLaunchDate(): number {
  return JOBS_LAUNCH_DATE;
}
