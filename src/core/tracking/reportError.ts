import { isPusherErrorData, isRecord, normalizeError, parsePusherError } from '@/core/errors';
import { config } from '@/core/settings/config';
import { Sentry } from '@/platform/crash';

import { withoutSecrets } from './withoutSecrets';

export { Sentry };

interface ReportOptions {
  readonly extra?: Record<string, unknown>;
}

/** Sends an error to crash reporting, unless it is one that nobody could mend. Never throws. */
export function reportError(error: unknown, options?: ReportOptions | null): void {
  try {
    report(error ?? new Error('Unknown error'), options?.extra);
  } catch (failure) {
    console.error('Unable to report error', failure);
  }
}

function report(value: unknown, extra: Record<string, unknown> | undefined): void {
  if (isOutage(value)) return;

  if (isPusherErrorData(value)) {
    const parsed = parsePusherError(value);
    if (parsed) send(parsed.error, parsed.opts?.extra);
    return;
  }
  // A screen whose code could not be fetched: the member sees it and tries again.
  if (isRecord(value) && value.name === 'ChunkLoadError') return;

  if (value instanceof Error) send(value, extra);
  else send(normalizeError(value), { ...(isRecord(value) ? value : { origError: value }), ...extra });
}

function send(error: Error, extra: Record<string, unknown> | undefined): void {
  if (!config.sentryDsn || !Sentry) {
    console.warn('Error report (Sentry not configured):', error);
    return;
  }
  if (config.stage !== 'production') console.log('Reporting error to Sentry...', error);
  Sentry.captureException(error, extra && { contexts: { data: withoutSecrets(extra) } });
}

/** No network, or a service that announced its maintenance. */
function isOutage(error: unknown): boolean {
  if (!isRecord(error)) return false;
  if (error.name === 'ApiNetworkError') return true;
  return (
    error.name === 'ApiBadResponse' &&
    isRecord(error.rootError) &&
    typeof error.rootError.message === 'string' &&
    /maintenance in progress/i.test(error.rootError.message)
  );
}
