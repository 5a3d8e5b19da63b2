import type { FetcherResult } from '@/core/requests/useFetcher';

export interface RefreshOptions {
  /** `false` asks only when nothing is there yet. */
  readonly revalidate?: boolean;
}

export async function withRevalidate<TData>(
  { req, refresh }: Pick<FetcherResult<TData>, 'req' | 'refresh'>,
  { revalidate = true }: RefreshOptions = {},
): Promise<void> {
  if (revalidate || req.data === null) await refresh();
}
