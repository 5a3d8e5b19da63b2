import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore } from '@/core/store/store';
import type { Work } from '@/domain/works/work';
import { muteWork, unmuteWork } from '@/domain/works/workApi';
import { updateWorkStoreState } from '@/domain/works/workStore';
import { impact } from '@/platform/haptics';

import { tellStaffFailure } from './useStaffAction';

interface MuteContext {
  readonly apiClient: ApiClient;
  readonly store: Store;
}

/** Gives the action that takes a work out of all feeds, or lets it back in. It never fails: a refusal is told. */
export function useToggleWorkMuted(): (work: Pick<Work, 'slug'>) => Promise<void> {
  const apiClient = useApiClient();
  const store = useStore();
  return (work) => toggleWorkMuted(work, { apiClient, store });
}

/** The same for views that everybody sees: as a plain function it loads when staff first use it. */
export async function toggleWorkMuted({ slug }: Pick<Work, 'slug'>, { apiClient, store }: MuteContext) {
  impact();
  const stored = getOwn(store.getState().worksBySlug, slug);
  if (!stored) {
    console.warn('Missing work', slug);
    return;
  }
  const { muted } = stored;
  const show = (isMuted: boolean | undefined) =>
    store.setState((state) => updateWorkStoreState(state, slug, { muted: isMuted }));
  show(!muted);
  await sendWish(`mute-work/${slug}`, {
    send: () => (muted ? unmuteWork : muteWork)(apiClient, { slug }),
    onRefused(error) {
      show(muted);
      tellStaffFailure(error);
    },
  });
}
