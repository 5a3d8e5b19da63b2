import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import type { Work } from '@/domain/works/work';
import { setSensitiveContent } from '@/domain/works/workApi';
import { updateWorkStoreState } from '@/domain/works/workStore';
import { tellStaffFailure } from '@/member/staff/useStaffAction';
import { impact } from '@/platform/haptics';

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
