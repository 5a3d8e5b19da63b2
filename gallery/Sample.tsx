import type { ReactNode } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { LoadingContent } from '@/ui/loading/LoadingContent';

interface SampleProps<Data> {
  readonly load: (apiClient: ApiClient) => Promise<Data>;
  readonly children: (data: Data) => ReactNode;
}

/** Draws records of the service. */
export function Sample<Data>({ load, children }: SampleProps<Data>) {
  const { req, refresh } = useFetcher(load, null);
  return <LoadingContent req={{ ...req, refresh }}>{children}</LoadingContent>;
}
