import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { retryWhileWanted } from '@/core/requests/retryWhileWanted';
import type { Session } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore } from '@/core/store/store';
import { trackEvent } from '@/core/tracking/tracking';
import { canLoveWork } from '@/domain/profile/permissions';
import { useRedirectIfLoggedOut } from '@/features/auth/useRedirectIfLoggedOut';
import type { Work } from '@/features/work/work';
import { loveWork, unloveWork, type WorkLoveContext } from '@/features/work/workApi';
import { updateWorkStoreState } from '@/features/work/workStore';
import { impact } from '@/platform/haptics';

import { getWorkLoveContextFromCollectionId } from './workLoveContext';

export interface ToggleWorkLovedParams {
  readonly work: Work;
  readonly collectionId?: string | null;
  readonly subCollectionId?: string | null;
}

export type ToggleWorkLoved = (params: ToggleWorkLovedParams) => Promise<void>;

/** Gives the one action that loves a work or takes the love back. It never fails. */
export function useToggleWorkLoved(): ToggleWorkLoved {
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSessionOrNull();
  const redirect = useRedirectIfLoggedOut();

  return async ({ work, collectionId, subCollectionId }) => {
    if (!session || redirect({ source: 'loveWork' }) || !canLoveWork(session, work)) return;
    try {
      const workLoveContext = getContext(collectionId, subCollectionId);
      await toggle({ apiClient, store, session, slug: work.slug, workLoveContext });
    } catch (error) {
      // The heart stays as the member left it; the next answer that holds the work puts it right.
      console.log('Love failed', error);
    }
  };
}

interface ToggleParams {
  readonly apiClient: ApiClient;
  readonly store: Store;
  readonly session: Session;
  readonly slug: string;
  readonly workLoveContext: WorkLoveContext;
}

async function toggle({ apiClient, store, session, slug, workLoveContext }: ToggleParams) {
  impact();
  const stored = getOwn(store.getState().worksBySlug, slug);
  if (!stored) {
    console.warn('Missing work', slug);
    return;
  }

  store.setState((state) =>
    updateWorkStoreState(state, slug, ({ loved, loveCount }) => ({
      loved: !loved,
      loveCount: loveCount + (loved ? -1 : 1),
    })),
  );

  const { loved: wasLoved } = stored;
  async function send() {
    if (wasLoved) {
      await unloveWork(apiClient, { slug });
      return;
    }
    await loveWork(apiClient, { slug, workLoveContext });
    void trackEvent(session, { type: 'lovedWork', data: getEventData(slug, workLoveContext) });
  }
  const isWanted = () => getOwn(store.getState().worksBySlug, slug)?.loved === !wasLoved;
  await send().catch((error: unknown) => {
    retryWhileWanted(error, { send, isWanted });
    throw error;
  });
}

function getContext(collectionId?: string | null, subCollectionId?: string | null): WorkLoveContext {
  const sub = subCollectionId ? getWorkLoveContextFromCollectionId(subCollectionId) : null;
  return {
    ...(collectionId && getWorkLoveContextFromCollectionId(collectionId)),
    ...(sub && {
      subCollectionType: sub.collectionType,
      subCollectionParams: sub.collectionParams,
    }),
  };
}

function getEventData(workSlug: string, context: WorkLoveContext) {
  const toText = (params: WorkLoveContext['collectionParams']) => (params ? JSON.stringify(params) : null);
  return {
    ...context,
    collectionParams: toText(context.collectionParams),
    subCollectionParams: toText(context.subCollectionParams),
    workSlug,
  };
}
