import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import type { Session } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { trackEvent } from '@/core/tracking/tracking';
import { canLoveWork } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { loveWork, unloveWork, type WorkLoveContext } from '@/domain/works/workApi';
import { updateWorkStoreState } from '@/domain/works/workStore';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { impact } from '@/platform/haptics';

import { parseWorkCollectionId } from './parseWorkCollectionId';

interface ToggleWorkLovedParams {
  readonly work: Work;
  readonly collectionId?: string | null;
  readonly subCollectionId?: string | null;
}

/** By then, whatever was asked for before a love has been answered. */
const OLD_ANSWERS_MS = 10_000;

type ToggleWorkLoved = (params: ToggleWorkLovedParams) => Promise<void>;

/** Gives the one action that loves a work or takes the love back. It never fails. */
export function useToggleWorkLoved(): ToggleWorkLoved {
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSessionOrNull();
  const redirect = useRedirectIfLoggedOut();

  return async ({ work, collectionId, subCollectionId }) => {
    if (!session || redirect({ source: 'loveWork' }) || !canLoveWork(session, work)) return;
    const workLoveContext = getContext(collectionId, subCollectionId);
    await toggle({ apiClient, store, session, slug: work.slug, workLoveContext });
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

  const loved = !stored.loved;
  const letGo = holdHeart(store, slug, loved);
  await sendWish(`love/${slug}`, {
    async send() {
      if (!loved) {
        await unloveWork(apiClient, { slug });
        return;
      }
      await loveWork(apiClient, { slug, workLoveContext });
      void trackEvent(session, { type: 'lovedWork', data: getEventData(slug, workLoveContext) });
    },
    onSent: () => setTimeout(letGo, OLD_ANSWERS_MS),
    // The heart stays as the member left it; the next answer that holds the work puts it right.
    onRefused(error) {
      letGo();
      console.log('Love failed', error);
    },
  });
}

/** By work: what lets go of its heart. */
const heldHearts = new Map<string, () => void>();

/** Answers that were on their way before the love bring the old heart: it would go out under the member's finger. */
function holdHeart(store: Store, slug: string, loved: boolean): () => void {
  heldHearts.get(slug)?.();
  const letGo = store.subscribe(() => {
    const isThere = getOwn(store.getState().worksBySlug, slug) !== undefined;
    if (isThere) show();
    else letGo(); // the member has left
  });
  const show = () => store.setState((state) => showLove(state, slug, loved));
  heldHearts.set(slug, letGo);
  show();
  return letGo;
}

function showLove(state: StoreState, slug: string, loved: boolean): Partial<StoreState> | null {
  const work = getOwn(state.worksBySlug, slug);
  if (!work || Boolean(work.loved) === loved) return null;
  return updateWorkStoreState(state, slug, { loved, loveCount: work.loveCount + (loved ? 1 : -1) });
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

/** Tells the service in which feed, profile or list a work was loved. */
export function getWorkLoveContextFromCollectionId(collectionId: string): WorkLoveContext {
  const { collectionType, collectionParams } = parseWorkCollectionId(collectionId);
  const { categorySlugs, slug } = collectionParams ?? {};
  const [primaryFeedCategorySlug] = typeof categorySlugs === 'string' ? categorySlugs.split(',') : [];
  return {
    collectionType,
    collectionParams,
    ...(collectionType === 'profile' && typeof slug === 'string' && slug && { lovedFromProfileSlug: slug }),
    ...(primaryFeedCategorySlug && { primaryFeedCategorySlug }),
  };
}
