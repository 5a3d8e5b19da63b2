import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import type { Work } from '@/features/work/work';
import { setSensitiveContent } from '@/features/work/workApi';
import { updateWorkStoreState } from '@/features/work/workStore';
import { impact } from '@/platform/haptics';

import { tellStaffFailure } from '../../kit/useStaffAction';

/** Settles once the service has heard of the last mark. */
export const lastMarkRef: { current: Promise<void> } = { current: Promise.resolve() };

/** Gives the action that marks a work as sensitive, or takes the mark away. It never fails: a refusal is told. */
export function useToggleWorkSensitiveContent(): (work: Pick<Work, 'slug'>) => Promise<void> {
  const apiClient = useApiClient();
  const store = useStore();

  return async ({ slug }) => {
    impact();
    const stored = getOwn(store.getState().worksBySlug, slug);
    if (!stored) {
      console.warn('Missing work', slug);
      return;
    }
    const hasSensitiveContent = !stored.hasSensitiveContent;
    const show = (isSensitive: boolean) =>
      store.setState((state) => updateWorkStoreState(state, slug, { hasSensitiveContent: isSensitive }));
    show(hasSensitiveContent);
    lastMarkRef.current = sendWish(`sensitive-work/${slug}`, {
      send: () => setSensitiveContent(apiClient, { slug, hasSensitiveContent }),
      onRefused(error) {
        show(!hasSensitiveContent);
        tellStaffFailure(error);
      },
    });
    await lastMarkRef.current;
  };
}
