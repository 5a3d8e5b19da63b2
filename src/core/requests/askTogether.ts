import type { ApiClient } from '@/core/api/ApiClient';

const askedByClient = new WeakMap<ApiClient, Map<string, Promise<unknown>>>();

/**
 * Views that show in the same moment and need the same, such as `profile/ana`, share one request. Whoever asks later gets a
 * later answer, which knows of what has changed meanwhile.
 */
export function askTogether<TAnswer>(
  apiClient: ApiClient,
  thing: string,
  ask: () => Promise<TAnswer>,
): Promise<TAnswer> {
  const asked = askedByClient.get(apiClient) ?? new Map<string, Promise<unknown>>();
  askedByClient.set(apiClient, asked);
  const begun = asked.get(thing) as Promise<TAnswer> | undefined;
  if (begun) return begun;

  const answer = ask();
  asked.set(thing, answer);
  setTimeout(() => asked.delete(thing));
  return answer;
}
