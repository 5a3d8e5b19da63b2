import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { Work } from '@/domain/works/work';

/** The works that the member picked for their website, in the order they are shown in. */
export function fetchWorks(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<readonly Work[]> {
  return apiClient.getRequiredRecords<Work>(apiPath`/v2/websites/by-slug/${slug}/works`, 'work', {
    sortOpt: 'custom',
  });
}

interface ChosenWorks {
  readonly slug: string;
  readonly websiteId: number;
  readonly works: readonly Work[];
}

/** Makes the website's works these ones, whatever was changed elsewhere since they were loaded. */
export async function saveWebsiteWorks(
  apiClient: ApiClient,
  { slug, websiteId, works }: ChosenWorks,
): Promise<void> {
  const stored = await fetchWorks(apiClient, { slug });
  const isIn = (list: readonly Work[], { id }: Work) => list.some((work) => work.id === id);
  // One after the other: each new work goes to the end of the list.
  for (const work of works.filter((one) => !isIn(stored, one))) {
    await apiClient.post(apiPath`/v2/websites/${websiteId}/works`, { workId: work.id, sortOrder: -1 });
  }
  for (const work of stored.filter((one) => !isIn(works, one))) {
    await apiClient.delete(apiPath`/v2/websites/${websiteId}/works/${work.id}`);
  }
  await apiClient.post(apiPath`/v2/websites/${websiteId}/reorder-works`, { ids: works.map(({ id }) => id) });
}
