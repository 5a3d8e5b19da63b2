import { isGlobalContentCategory } from '@/core/vocabulary/genres';
import type { Work } from '@/domain/works/work';

const UPLOADER_WEIGHT = 2;

interface WorkGenreCounts {
  readonly primary: ReadonlyMap<string, number>;
  readonly tags: ReadonlyMap<string, number>;
}

/** How often works carry each genre. What the profile uploaded itself tells more about it than what others credit. */
export function countWorkGenres(works: readonly Work[], profileSlug: string): WorkGenreCounts {
  const primary = new Map<string, number>();
  const tags = new Map<string, number>();

  for (const work of works) {
    const { primaryCategory } = work;
    const weight = isUploadedBy(work, profileSlug) ? UPLOADER_WEIGHT : 1;
    if (primaryCategory) addToCount(primary, primaryCategory, weight);
    for (const tag of work.tags ?? []) {
      if (tag !== primaryCategory && !isGlobalContentCategory(tag)) addToCount(tags, tag, weight);
    }
  }
  return { primary, tags };
}

/** Each genre's share of the largest count, from 0 to 1, in the order of the counts. */
export function getShares(counts: ReadonlyMap<string, number>): [slug: string, share: number][] {
  const largest = Math.max(...counts.values());
  return Array.from(counts, ([slug, count]) => [slug, count / largest]);
}

function isUploadedBy({ credits, uploaderProfileId }: Work, profileSlug: string): boolean {
  const credit = credits.find(({ creditedProfile }) => creditedProfile.slug === profileSlug);
  return credit?.creditedProfile.id === uploaderProfileId;
}

function addToCount(counts: Map<string, number>, slug: string, amount: number) {
  counts.set(slug, (counts.get(slug) ?? 0) + amount);
}
