import { useState } from 'react';

import { seededShuffle } from '@/core/lists';

/** The items in a random order that stays while the view does. */
export function useShuffled<TItem>(items: readonly TItem[] | null): readonly TItem[] | null {
  const [seed] = useState(() => Math.random() * 2 ** 31);
  if (!items) return null;
  const shuffled = [...items];
  seededShuffle(seed, shuffled);
  return shuffled;
}
