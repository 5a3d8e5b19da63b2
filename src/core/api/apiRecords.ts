/** The envelope of every JSON answer. */
export interface ApiResponse {
  readonly status: string;
  readonly payload?: readonly ApiRecordGroup[] | null;
  readonly data?: { readonly message?: unknown; readonly errorType?: unknown } | null;
}

export interface ApiRecordGroup {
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
  return Array.isArray(records) ? (records as TRecord[]) : null;
}

export function extractRecord<TRecord>(response: ApiResponse, recordType: string): TRecord | null {
  return extractRecords<TRecord>(response, recordType)?.[0] ?? null;
}

export function extractRecordsWithContext<TRecord, TContext = PageContext>(
  response: ApiResponse,
  recordType: string,
): RecordsWithContext<TRecord, TContext> | null {
  const group = findGroup(response, recordType);
  if (!group) return null;

  return {
    records: (group.records ?? []) as TRecord[],
    context: (group.context ?? undefined) as TContext | undefined,
  };
}

/** The first group of a record type is the one that counts. */
function findGroup(response: ApiResponse, recordType: string): ApiRecordGroup | undefined {
  return Array.isArray(response.payload)
    ? (response.payload as readonly ApiRecordGroup[]).find((group) => group.recordType === recordType)
    : undefined;
}
