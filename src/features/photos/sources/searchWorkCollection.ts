import type { ApiClient } from '@/core/api/ApiClient';
import { extractRecordsWithContext } from '@/core/api/apiRecords';
import { readPageContext } from '@/core/api/readPageContext';
import { InvariantError, isRecord } from '@/core/errors';
import type { Work } from '@/domain/works/work';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';

import {
  DEFAULT_WORK_SEARCH_PARAMS,
  parseWorkSearchParams,
  type WorkSearchParams,
} from '../workSearchParams';
import { combineEmbeddings, type Embedding, fetchClipEmbedding } from './clipEmbedding';

/** One page of a photo search; its whole search stands in the collection's id. */
export async function fetchWorkSearch(
  apiClient: ApiClient,
  { collectionId, offset, limit, extraParams }: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const search = readSearch(collectionId, extraParams?.alwaysShowSensitive === true);
  const { text: _text, imageUrl: _imageUrl, qualityBoost: _qualityBoost, ...criteria } = search;
  const embedding = await getCombinedWorkSearchEmbedding(search);
  const answer = await apiClient.post('/v2/works/search', {
    embedding,
    ...criteria,
    offset,
    limit,
    ...extraParams,
  });
  const found = extractRecordsWithContext<Work>(answer, 'work');
  if (!found) throw new InvariantError('Missing works in search response');

  const works = found.records.filter(({ slug }) => slug !== search.workSlug);
  return {
    works,
    entries: works.map(({ searchRow }) => searchRow ?? null),
    ...readPageContext(found.context),
    omittedWorks: found.records.length - works.length,
  };
}

function readSearch(collectionId: string, alwaysShowSensitive: boolean): Required<WorkSearchParams> {
  let values: unknown;
  try {
    values = JSON.parse(collectionId.slice(collectionId.indexOf('/') + 1));
  } catch {
    values = null;
  }
  if (!isRecord(values)) throw new Error('Invalid search params');
  return {
    ...DEFAULT_WORK_SEARCH_PARAMS,
    ...(alwaysShowSensitive && { excludeSensitiveContent: false }),
    ...parseWorkSearchParams(values),
  };
}

/** What to look for, from words and from an image; null when an example work says it all. */
async function getCombinedWorkSearchEmbedding(search: Required<WorkSearchParams>): Promise<Embedding | null> {
  const { text, imageUrl, qualityBoost, textEmbeddingWeight, workEmbeddingWeight } = search;
  const [words, image] = await Promise.all([
    text ? fetchClipEmbedding(processWorkSearchText(text, qualityBoost)) : null,
    imageUrl ? fetchClipEmbedding(imageUrl) : null,
  ]);
  if (!words || !image) return words ?? image;
  return combineEmbeddings([
    [words, textEmbeddingWeight],
    [image, workEmbeddingWeight],
  ]);
}

/** Pictures lie closer to a text that praises them: this draws the search towards the good ones. */
function processWorkSearchText(text: string, qualityBoost: WorkSearchParams['qualityBoost']): string {
  if (qualityBoost === 'none') return text;
  const words = text.trim().split(/\s+/);
  return `an outstanding picture, of ${words.map((word) => `#${word}`).join(' ')}`;
}
