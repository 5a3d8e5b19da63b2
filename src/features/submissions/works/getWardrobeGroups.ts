import type { Work } from '@/domain/works/work';

/** Works in a row that share what was worn. */
export interface WardrobeGroup {
  /** The number of its first work. */
  readonly start: number;
  readonly count: number;
  readonly text: string | null;
}

export function getWardrobeGroups(works: readonly Pick<Work, 'wardrobeCreditsText'>[]): WardrobeGroup[] {
  const groups: WardrobeGroup[] = [];
  works.forEach(({ wardrobeCreditsText }, index) => {
    const text = wardrobeCreditsText?.trim() || null;
    const last = groups.at(-1);
    if (last?.text === text) groups[groups.length - 1] = { ...last, count: last.count + 1 };
    else groups.push({ start: index + 1, count: 1, text });
  });
  return groups;
}
