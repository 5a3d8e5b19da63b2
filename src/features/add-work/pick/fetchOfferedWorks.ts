import type { ApiClient } from '@/core/api/ApiClient';
import { fetchWorksForProfile } from '@/domain/works/profileWorkApi';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import type { Work } from '@/domain/works/work';

interface OfferedWorksParams {
  readonly slug: string;
  readonly type: ProfileWorkType;
  readonly offset: number;
  readonly limit: number;
  readonly isOffered: (work: Work) => boolean;
}

/** The next works of a profile, up to the page that brings one to offer. */
export async function fetchOfferedWorks(
  apiClient: ApiClient,
  { offset, limit, isOffered, ...list }: OfferedWorksParams,
): Promise<{ readonly data: readonly Work[]; readonly complete: boolean }> {
  const data: Work[] = [];
  for (;;) {
    const page = await fetchWorksForProfile({ apiClient, ...list, limit, offset: offset + data.length });
    data.push(...page.works);
    const complete = page.works.length === 0 || (page.complete ?? page.works.length < limit);
    if (complete || page.works.some(isOffered)) return { data, complete };
  }
}
