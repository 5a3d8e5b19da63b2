import { ApiClient } from '@/core/api/ApiClient';
import type { ApiRequestOptions, ApiRequestResult } from '@/core/api/apiRequest';

type Records = { readonly [recordType: string]: readonly unknown[] };
type Answer = Records | Error | (() => Records | Promise<Records>);

/** An API client that answers from a table and remembers what it was asked. */
export class PretendApi extends ApiClient {
  readonly requests: { readonly name: string; readonly path: string; readonly body: unknown }[] = [];
  readonly #answers = new Map<string, { readonly answer: Answer; readonly context: unknown }>();

  /**
   * Answers a request, named "GET /v2/works/slug" without its query, from now on. Pages of a list may say in their
   * context where they stand.
   */
  on(name: string, answer: Answer, context?: unknown): this {
    this.#answers.set(name, { answer, context });
    return this;
  }

  /** The queries of all requests with this name. */
  asked(name: string): Record<string, string>[] {
    return this.requests
      .filter((request) => request.name === name)
      .map(({ path }) => Object.fromEntries(new URLSearchParams(path.split('?')[1])));
  }

  /** The bodies of all requests with this name. */
  received(name: string): unknown[] {
    return this.requests.filter((request) => request.name === name).map(({ body }) => body);
  }

  override async request(
    path: string,
    { method = 'GET', body }: ApiRequestOptions = {},
  ): Promise<ApiRequestResult> {
    const name = `${method} ${path.split('?')[0]}`;
    this.requests.push({ name, path, body: typeof body === 'string' ? JSON.parse(body) : body });

    const { answer, context } = this.#answers.get(name) ?? { answer: new Error(`Nothing answers ${name}`) };
    const records = typeof answer === 'function' ? await answer() : answer;
    if (records instanceof Error) throw records;

    const payload = Object.entries(records).map(([recordType, list]) => ({
      recordType,
      records: list,
      context,
    }));
    return { apiResponse: { status: 'success', payload }, fetchResponse: new Response() };
  }
}

/** An answer that comes when the test says so. */
export function createDelayedAnswer() {
  let resolve!: (records: Records) => void;
  let reject!: (error: Error) => void;
  const promise = new Promise<Records>((onResolve, onReject) => {
    resolve = onResolve;
    reject = onReject;
  });
  return { answer: () => promise, resolve, reject };
}
