import { isRecord } from '@/core/errors';

/** The envelope of every JSON answer. */
export interface ApiResponse {
  readonly status: string;
  readonly payload?: readonly ApiRecordGroup[] | null;
  readonly data?: { readonly message?: unknown; readonly errorType?: unknown } | null;
}

interface ApiRecordGroup {
  readonly recordType: string;
  readonly records?: readonly unknown[] | null;
  readonly context?: unknown;
}

export interface RecordsWithContext<TRecord, TContext = PageContext> {
  readonly records: TRecord[];
  readonly context: TContext | undefined;
}

/** What the context of a paged list says. */
export interface PageContext {
  readonly total?: number | null;
  readonly complete?: boolean | null;
}

export function extractRecords<TRecord>(response: ApiResponse, recordType: string): TRecord[] | null {
  const records = findGroup(response, recordType)?.records;
  return Array.isArray(records) ? dropMissing<TRecord>(records, recordType) : null;
}

export function extractRecord<TRecord>(response: ApiResponse, recordType: string): TRecord | null {
  return extractRecords<TRecord>(response, recordType)?.[0] ?? null;
}

/** For an answer that is worth nothing without the record. */
export function extractRequiredRecord<TRecord>(
  response: ApiResponse,
  recordType: string,
  missing: string,
): TRecord {
  const record = extractRecord<TRecord>(response, recordType);
  if (!record) throw new Error(missing);
  return record;
}

export function extractRecordsWithContext<TRecord, TContext = PageContext>(
  response: ApiResponse,
  recordType: string,
): RecordsWithContext<TRecord, TContext> | null {
  const group = findGroup(response, recordType);
  if (!group) return null;

  const answered = group.records ?? [];
  const records = dropMissing<TRecord>(answered, recordType);
  const context = isRecord(group.context) ? group.context : {};
  // A page is not the last one of its list for being short of a broken record.
  const isShortened = records.length > 0 && records.length < answered.length;
  const known = isShortened ? { ...context, complete: context.complete ?? false } : group.context;
  return { records, context: (known ?? undefined) as TContext | undefined };
}

/** One record that the service could not fill must not take the others of its list with it. */
function dropMissing<TRecord>(records: readonly unknown[], recordType: string): TRecord[] {
  const present = records.filter((record) => record !== null && record !== undefined);
  if (present.length < records.length) console.warn(`Missing records of type ${recordType} in response`);
  return present as TRecord[];
}

/** The first group of a record type is the one that counts. */
function findGroup(response: ApiResponse, recordType: string): ApiRecordGroup | undefined {
  return Array.isArray(response.payload)
    ? (response.payload as readonly ApiRecordGroup[]).find((group) => group.recordType === recordType)
    : undefined;
}
