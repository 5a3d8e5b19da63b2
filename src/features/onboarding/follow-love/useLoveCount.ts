import { useState } from 'react';

import type { Work } from '@/domain/works/work';

/**
 * How many works the member loves: those of the first page, and what they change from then on. What further pages bring
 * with a heart was loved before.
 */
export function useLoveCount(works: readonly Pick<Work, 'slug' | 'loved'>[] | null | undefined): number {
  /** Every work that was shown, and whether its heart says nothing. */
  const [known, setKnown] = useState<ReadonlyMap<string, boolean>>(new Map());
  const shown = works ?? [];
  const added = shown.filter(({ slug }) => !known.has(slug));
  if (added.length > 0) {
    const isFirstPage = known.size === 0;
    setKnown(
      new Map([...known, ...added.map(({ slug, loved }) => [slug, !isFirstPage && Boolean(loved)] as const)]),
    );
  }
  return shown.reduce(
    (count, { slug, loved }) => count + Number(Boolean(loved)) - Number(known.get(slug) ?? false),
    0,
  );
}
