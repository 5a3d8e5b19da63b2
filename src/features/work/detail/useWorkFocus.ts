import { startTransition, useEffect, useEffectEvent, useState } from 'react';

import { useStore } from '@/core/store/store';
import { updateWorkCollectionFocusedSlug } from '@/domain/works/workCollectionStore';
import { useRouter } from '@/navigation/router';

/** While the screen opens, only the work itself is drawn; then also its neighbours, so many on each side. */
const NEIGHBOURS = 2;

interface WorkFocusOptions {
  /** The work that the member looks at. */
  readonly slug: string;
  /** The one that the screen was opened with. */
  readonly initialSlug: string;
  readonly collectionId: string;
  readonly hasWorks: boolean;
}

/** Keeps the route and the collection at the work in view; lists that show the collection scroll there. */
export function useWorkFocus({ slug, initialSlug, collectionId, hasWorks }: WorkFocusOptions) {
  const router = useRouter();
  const store = useStore();
  const [renderThreshold, setRenderThreshold] = useState(0);

  const focusWork = (nextSlug: string) => {
    if (nextSlug !== slug) router.replaceParams({ slug: nextSlug });
    store.setState((state) => updateWorkCollectionFocusedSlug(state, collectionId, nextSlug));
  };

  const handleOpened = useEffectEvent(() => {
    startTransition(() => setRenderThreshold(NEIGHBOURS));
    focusWork(slug);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = router.addListener('transitionEnd', ({ data }) => {
      if (data.closing) {
        store.setState((state) => updateWorkCollectionFocusedSlug(state, collectionId, null));
      } else {
        timer = setTimeout(() => handleOpened());
      }
    });
    return () => {
      clearTimeout(timer);
      end();
    };
  }, [router, store, collectionId]);

  const [hadWorks] = useState(hasWorks);
  const handleLateArrival = useEffectEvent(() => focusWork(initialSlug));
  const isLateArrival = hasWorks && !hadWorks;
  useEffect(() => {
    if (isLateArrival) handleLateArrival();
  }, [isLateArrival]);

  return { focusWork, renderThreshold };
}
