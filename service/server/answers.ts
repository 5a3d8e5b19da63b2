import type { ServerResponse } from 'node:http';

/** One group of an answer's payload. */
export interface RecordGroup {
  readonly recordType: string;
  readonly records: readonly unknown[];
  readonly context?: Readonly<Record<string, unknown>>;
}

/** An answer without the envelope: a picture, a page, another host's JSON. */
export class PlainAnswer {
  constructor(
    readonly body: string | Uint8Array,
    readonly contentType: string,
    readonly headers: Readonly<Record<string, string>> = {},
    readonly status = 200,
  ) {}
}

/** An answer that stays open and goes on by itself. */
export class OpenAnswer {
  constructor(readonly open: (response: ServerResponse) => void) {}
}

/** Nothing at all is a bare success. */
export type Answer = RecordGroup | readonly RecordGroup[] | PlainAnswer | OpenAnswer | void;

export type FailureStatus =
  | 'error'
  | 'notFound'
  | 'userError'
  | 'redirect'
  | 'unauthorized'
  | 'badRequest'
  | 'unauthenticated';

/** Thrown by a route that does not do what it was asked. */
export class Refusal extends Error {
  constructor(
    readonly status: FailureStatus,
    message: string,
    readonly errorType?: string,
    /** What else the app may want to know. */
    readonly details: Readonly<Record<string, unknown>> = {},
  ) {
    super(message);
  }
}

export function records(
  recordType: string,
  list: readonly unknown[],
  context?: Readonly<Record<string, unknown>>,
): RecordGroup {
  return { recordType, records: list, context };
}

/** A group of one, or an empty one when there is no such record. */
export function record(recordType: string, one: unknown): RecordGroup {
  return { recordType, records: one === null || one === undefined ? [] : [one] };
}

export function plainJson(value: unknown): PlainAnswer {
  return new PlainAnswer(JSON.stringify(value), 'application/json');
}

export function success(payload: readonly RecordGroup[]) {
  return { status: 'success', payload };
}

export function failure({ status, message, errorType, details }: Refusal) {
  return { status, payload: [], data: { message, errorType, ...details } };
}
