import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { InvariantError } from '@/core/errors';
import type { Work } from '@/domain/works/work';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';

interface EditorialWorkCollectionParams {
  readonly orgSlug: string | null;
  readonly pubSlug: string | null;
  readonly edSlug: string | null;
}

/** Reads "editorial/vela/spring" or "editorial/vela/vela-print/spring". */
export function parseEditorialWorkCollectionParams(collectionId: string): EditorialWorkCollectionParams {
  const [, orgSlug, ...rest] = collectionId.split('/');
  const [pubSlug, edSlug] = rest.length === 2 ? rest : [null, rest[0]];
  return { orgSlug: orgSlug || null, pubSlug: pubSlug || null, edSlug: edSlug || null };
}

export async function fetchEditorialWorkCollection(
  apiClient: ApiClient,
  { collectionId, offset, limit }: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const { orgSlug, edSlug } = parseEditorialWorkCollectionParams(collectionId);
  if (!orgSlug || !edSlug) throw new InvariantError(`Invalid editorial collection id: ${collectionId}`);
  const path = apiPath`/v2/editorials/${orgSlug}/${edSlug}/works`;
  const records = await apiClient.getRequiredRecords<{ work: Work }>(path, 'editorialWork', {
    offset,
    limit,
  });
  return { works: records.map(({ work }) => work), total: null, complete: null };
}
