import './noPage';
import { ApiClient } from '@/core/api/ApiClient';
import { ApiError } from '@/core/api/ApiError';
import type { ApiResponse } from '@/core/api/apiRecords';
import type { ApiRequestOptions, ApiRequestResult } from '@/core/api/apiRequest';

/** The API client of a member's app that talks to a running stand-in, without a browser around it. */
export class ServiceClient extends ApiClient {
  readonly #url: string;
  #session = '';

  constructor(url: string) {
    super();
    this.#url = url;
  }

  async logIn(slug: string) {
    await this.#send(`/stand-in/log-in?member=${slug}`, { method: 'POST' });
  }

  override async request(path: string, options: ApiRequestOptions = {}): Promise<ApiRequestResult> {
    const fetchResponse = await this.#send(`/api${path}`, options).catch((error: unknown) => {
      throw new ApiError(undefined, undefined, { url: path }, error);
    });
    const apiResponse = (await fetchResponse.json()) as ApiResponse;
    if (apiResponse.status !== 'success') throw new ApiError(fetchResponse, apiResponse, { url: path });
    return { apiResponse, fetchResponse };
  }

  async #send(path: string, { method = 'GET', body }: ApiRequestOptions): Promise<Response> {
    const headers = { cookie: this.#session, 'Content-Type': 'application/json' };
    const response = await fetch(this.#url + path, { method, headers, body: body as string | undefined });
    this.#session = response.headers.get('set-cookie')?.split(';')[0] ?? this.#session;
    return response;
  }
}
