import { isRecord } from '@/core/errors';

const SECRET_NAME = /cookie|token|password|secret|authorization/i;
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
