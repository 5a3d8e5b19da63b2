import { isRecord } from '@/core/errors';

/** What an answer says about the list around its page; null where it does not say. */
export function readPageContext(context: unknown): {
  readonly total: number | null;
  readonly complete: boolean | null;
} {
  const { total, complete } = isRecord(context) ? context : {};
  return {
    total: typeof total === 'number' ? total : null,
    complete: typeof complete === 'boolean' ? complete : null,
  };
}
