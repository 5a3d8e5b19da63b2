import { applyListChanges } from '@/core/requests/applyListChanges';

type FeaturedTag = 'featured-include' | 'featured-exclude';

const isFeaturedTag = (tag: string): tag is FeaturedTag =>
  tag === 'featured-include' || tag === 'featured-exclude';

/** Whether a work may be featured stands among its tags; the form asks for it by itself. */
export function getFeaturedTagAndCleanedTags(
  tags: readonly string[] | string,
): [featuredTag: FeaturedTag | 'none', otherTags: string[]] {
  const list = typeof tags === 'string' ? tags.split(/\s*,\s*/) : tags;
  return [list.find(isFeaturedTag) ?? 'none', list.filter((tag) => !isFeaturedTag(tag))];
}

/** The tags to save. A list was not touched; a text is what somebody typed. */
export function joinAdminTags(tags: readonly string[] | string | null, featuredTag: string): string[] {
  const list = typeof tags === 'string' ? parseTags(tags) : [...(tags ?? [])];
  return featuredTag === 'none' || list.includes(featuredTag) ? list : [...list, featuredTag];
}

/** What staff typed, beside the tags that colleagues have added or taken away since the form was filled. */
export function layOverTags(
  stored: readonly string[],
  before: readonly string[] | string | null | undefined,
  typed: readonly string[] | string | null,
): string[] {
  const known = typeof before === 'string' ? parseTags(before) : (before ?? []);
  return applyListChanges(stored, known, joinAdminTags(typed, 'none'));
}

function parseTags(text: string): string[] {
  return text
    .split(',')
    .map((tag) => tag.trim().toLowerCase().replace(/\s+/g, '-'))
    .filter(Boolean);
}
