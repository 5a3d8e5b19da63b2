import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { applyListChanges } from '@/core/requests/applyListChanges';
import type { ProfileSlug } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

/** The works that the member picked for their website, in the order they are shown in. */
export function fetchWorks(apiClient: ApiClient, { slug }: ProfileSlug): Promise<readonly Work[]> {
  return apiClient.getRequiredRecords<Work>(apiPath`/v2/websites/by-slug/${slug}/works`, 'work', {
    sortOpt: 'custom',
  });
}

interface ChosenWorks {
  readonly slug: string;
  readonly websiteId: number;
  /** As the member found them. */
  readonly before: readonly Work[];
  readonly works: readonly Work[];
}

/** Adds, removes and arranges what the member did. What colleagues added meanwhile stays, and comes last. */
export async function saveWebsiteWorks(
  apiClient: ApiClient,
  { slug, websiteId, before, works }: ChosenWorks,
): Promise<void> {
  const getIds = (list: readonly Work[]) => list.map(({ id }) => id);
  const stored = getIds(await fetchWorks(apiClient, { slug }));
  const [known, chosen] = [getIds(before), getIds(works)];
  const wanted = applyListChanges(stored, known, chosen);
  // One after the other: each new work goes to the end of the list.
  for (const workId of wanted.filter((id) => !stored.includes(id))) {
    await apiClient.post(apiPath`/v2/websites/${websiteId}/works`, { workId, sortOrder: -1 });
  }
  for (const workId of stored.filter((id) => !wanted.includes(id))) {
    await apiClient.delete(apiPath`/v2/websites/${websiteId}/works/${workId}`);
  }
  const ids = [...chosen.filter((id) => wanted.includes(id)), ...wanted.filter((id) => !chosen.includes(id))];
  await apiClient.post(apiPath`/v2/websites/${websiteId}/reorder-works`, { ids });
}
