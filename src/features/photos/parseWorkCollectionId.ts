import { WorkCollectionType } from '@/core/vocabulary/enums';
import { parseProfileWorkType } from '@/domain/works/profileWorkCollection';
import { parseFeedTypeAndCategorySlugs } from '@/navigation/paths/feedTypes';

import { parseEditorialWorkCollectionParams } from './sources/editorialWorkCollection';
import { getWorkListFetchParams } from './sources/listWorkCollection';

interface ParsedWorkCollectionId {
  readonly collectionType: WorkCollectionType | null;
  readonly collectionParams: Readonly<Record<string, unknown>> | null;
}

/** Says in data where the works of a collection come from; nulls for places that have no name. */
export function parseWorkCollectionId(collectionId: string): ParsedWorkCollectionId {
  const [source, second, third, fourth] = collectionId.split('/');
  if (second === undefined) return UNNAMED;
  switch (source) {
    case 'feed': {
      const { feedType, categorySlugs } = parseFeedTypeAndCategorySlugs(second, third);
      return {
        collectionType: WorkCollectionType.GlobalFeed,
        collectionParams: { feedType, categorySlugs: categorySlugs.join(',') },
      };
    }
    case 'profile':
      return {
        collectionType: WorkCollectionType.Profile,
        collectionParams: { slug: second, type: parseProfileWorkType(third), categorySlug: fourth },
      };
    case 'list':
      return {
        collectionType: WorkCollectionType.List,
        collectionParams: { ...getWorkListFetchParams(collectionId) },
      };
    case 'submission':
      return {
        collectionType: WorkCollectionType.Submission,
        collectionParams: { submissionId: second, type: third },
      };
    case 'search':
      return { collectionType: WorkCollectionType.Search, collectionParams: { searchParams: second } };
    case 'editorial':
      return {
        collectionType: WorkCollectionType.Editorial,
        collectionParams: { ...parseEditorialWorkCollectionParams(collectionId) },
      };
    default:
      return UNNAMED;
  }
}

const UNNAMED: ParsedWorkCollectionId = { collectionType: null, collectionParams: null };
