import { isRecord } from '@/core/errors';
import type { Breadcrumb } from '@/platform/crash.types';

const SECRET_NAME = /cookie|token|password|secret|authorization|^invite(claimed)?$/i;
const MAX_DEPTH = 4;

/** A copy for eyes other than the member's: without cookies, tokens and passwords, and not endlessly deep. */
export function withoutSecrets(record: Record<string, unknown>, depth = 1): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(record)
      .filter(([name]) => !SECRET_NAME.test(name))
      .map(([name, value]) => [name, cleanValue(value, depth)]),
  );
}

function cleanValue(value: unknown, depth: number): unknown {
  if (!isRecord(value) || value instanceof Error) return value;
  if (depth >= MAX_DEPTH) return '…';
  return Array.isArray(value)
    ? value.map((item) => cleanValue(item, depth + 1))
    : withoutSecrets(value, depth + 1);
}

/** Invites and tokens let their reader act as the member, and addresses travel to the console and to crash reports. */
export function hideSecrets(text: string): string {
  return text
    .replace(
      /([?&](?:[^=&#\s]*(?:token|secret|password|signature)[^=&#\s]*|invite(?:claimed)?|code|key)=)[^&#\s]+/gi,
      '$1…',
    )
    .replace(/(\/v2\/invites\/)[^/?#\s]+/g, '$1…');
}

/** Crash reports tell which way the member came, and nothing that was said or sent on it. */
export function cleanBreadcrumb<TBreadcrumb extends Breadcrumb>(breadcrumb: TBreadcrumb): TBreadcrumb {
  const { category, message, data } = breadcrumb;
  const cleanData = typeof data?.url === 'string' ? { ...data, url: hideSecrets(data.url) } : data;
  return {
    ...breadcrumb,
    ...(message && { message: hideSecrets(message) }),
    data: category === 'console' ? undefined : cleanData, // whole records, members' messages among them
  };
}
