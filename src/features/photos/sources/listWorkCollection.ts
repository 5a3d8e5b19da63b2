import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { readPageContext } from '@/core/api/readPageContext';
import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { PSEUDO_PELGRA_PROFILE } from '@/domain/profile/pseudoProfiles';
import type { Work } from '@/domain/works/work';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';

/** A named list of works with the one who chose them. */
export interface WorkListInfo {
  readonly id: string;
  readonly title: string;
  readonly description: string;
  /** Where the service keeps its works, and what to ask there. */
  readonly path: string;
  readonly params: ApiQuery | null;
  readonly curator: Profile;
}

/** A list that the service itself keeps. */
export function getSpecialListInfo(listId: string | null | undefined): WorkListInfo | undefined {
  if (listId === 'most-popular') {
    return {
      id: listId,
      title: t('mostPopular'),
      description: t('mostPopularDescription'),
      path: '/v2/works/best-of',
      params: null,
      curator: PSEUDO_PELGRA_PROFILE,
    };
  }
  if (listId === 'staff-selections') {
    return {
      id: listId,
      title: t('staffSelections'),
      description: t('staffSelectionsDescription'),
      path: '/v2/works/search',
      params: { adminTags: 'staff-selections' },
      curator: PSEUDO_PELGRA_PROFILE,
    };
  }
  return undefined;
}

interface WorkListFetchParams {
  readonly listId: string | undefined;
  readonly profileSlug: string | undefined;
  /** Absent when there is no such list. */
  readonly path: string | undefined;
  readonly params: ApiQuery | null | undefined;
}

/** Reads the id of a list's collection: "list/most-popular" or "list/ana/loved". */
export function getWorkListFetchParams(collectionId: string): WorkListFetchParams {
  const parts = collectionId.split('/');
  const [listId, profileSlug] = parts.length === 3 ? [parts[2], parts[1]] : [parts[1], undefined];
  const special = getSpecialListInfo(listId);
  if (special) return { listId, profileSlug, path: special.path, params: special.params };
  const path =
    listId === 'loved' && profileSlug ? apiPath`/v2/profiles/${profileSlug}/loved-works` : undefined;
  return { listId, profileSlug, path, params: undefined };
}

export async function fetchWorkListCollection(
  apiClient: ApiClient,
  { collectionId, offset, limit, extraParams, excludeSensitiveContent }: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const { path, params } = getWorkListFetchParams(collectionId);
  if (!path) throw new InvariantError('Missing path in list fetch');
  const query = { ...params, ...(extraParams as ApiQuery | undefined), offset, limit };
  const { records, context } = await apiClient.getRequiredRecordsWithContext<Work>(path, 'work', query);
  // What a member loves comes with its sensitive works.
  const works = excludeSensitiveContent ? records.filter((work) => !work.hasSensitiveContent) : records;
  return {
    works,
    ...readPageContext(context),
    excludedSensitiveWorks: records.length - works.length,
  };
}
