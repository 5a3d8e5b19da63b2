import { useEffect } from 'react';

import type { KeyedRecord } from '@/core/store/keyedRecord';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore, useStoreStateSelector } from '@/core/store/store';
import { fetchContentCategoryHeroWorks } from '@/domain/works/contentCategoryApi';
import type { Work } from '@/domain/works/work';

/** The works that illustrate genres, by genre; only those that no view has asked for yet are fetched. */
export function useHeroWorksForContentCategories({
  slugs,
}: {
  readonly slugs: readonly string[];
}): KeyedRecord<Work> | null {
  const store = useStore();
  const key = slugs.join(',');

  useEffect(() => {
    void loadHeroWorks(store, key ? key.split(',') : []);
  }, [store, key]);

  return useStoreStateSelector((state) => state.contentCategoryHeroWorks ?? null);
}

async function loadHeroWorks(store: Store, slugs: readonly string[]): Promise<void> {
  const stored = store.getState().contentCategoryHeroWorks;
  const missing = slugs.filter((slug) => !getOwn(stored, slug));
  if (missing.length === 0) return;
  try {
    const heroes = await fetchContentCategoryHeroWorks({ slugs: missing });
    store.setState((state) => ({
      contentCategoryHeroWorks: { ...state.contentCategoryHeroWorks, ...heroes },
    }));
  } catch (error) {
    // The genres show without their pictures.
    console.warn('Unable to load the works of genres', error);
  }
}
