import { useState } from 'react';

import type { Work } from '@/domain/works/work';

interface ShownWorksInputs {
  readonly initialWork: Work | null;
  /** The collection, as it is known, may still hold it, but shows it to nobody: the member came another way. */
  readonly isInitialWorkHidden: boolean;
  readonly focusedWork: Work | null;
  /** Null until they are known. */
  readonly collectionWorks: readonly Work[] | null;
}

/** The works that the member moves through, and whether the first one is no part of the collection. */
export function useShownWorks(inputs: ShownWorksInputs) {
  const { initialWork, isInitialWorkHidden, focusedWork, collectionWorks } = inputs;
  // Decided once: the collection may come to hold the work later, but the work must not jump to another place.
  const [isOrphan, setIsOrphan] = useState<boolean | null>(null);
  if (isOrphan === null && initialWork && collectionWorks) {
    setIsOrphan(isInitialWorkHidden || !collectionWorks.some(({ id }) => id === initialWork.id));
  }

  if (!initialWork) return { works: null, isOrphan: false };
  if (!collectionWorks || isOrphan === null) return { works: [initialWork], isOrphan: false };

  const works = isOrphan ? putFirst(initialWork, collectionWorks) : collectionWorks;
  // A collection that was loaded anew may lack the work that the member is looking at.
  const isFocusedWorkGone = focusedWork && !works.some(({ slug }) => slug === focusedWork.slug);
  return { works: isFocusedWorkGone ? putFirst(focusedWork, works) : works, isOrphan };
}

function putFirst(first: Work, works: readonly Work[]): readonly Work[] {
  return [first, ...works.filter(({ id }) => id !== first.id)];
}
