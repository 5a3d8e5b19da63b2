import { useApiClient } from '@/core/AppContext';
import { sendWishes } from '@/core/requests/sendWish';
import { isLoggedIn } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import {
  followMultipleContentCategories,
  unfollowMultipleContentCategories,
} from '@/domain/works/contentCategoryApi';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { useDoubleTapShield } from '@/ui/dialogs/DoubleTapShield';

interface FollowableCategory {
  readonly slug: string;
  readonly followed?: boolean | null;
}

type Slugs = string | readonly string[];

interface ContentCategoriesFollowed {
  /** By slug; null while unknown. */
  readonly followedSet: KeyedRecord<boolean | null>;
  readonly follow: (slugs: Slugs) => void;
  readonly unfollow: (slugs: Slugs) => void;
}

/** Which of the genres the member follows, and how to change that. A change shows at once, and stays if it fails. */
export function useContentCategoriesFollowed(
  categories: FollowableCategory | readonly FollowableCategory[] | null,
): ContentCategoriesFollowed {
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSessionOrNull();
  const redirectIfLoggedOut = useRedirectIfLoggedOut();
  const coverTap = useDoubleTapShield();
  const latestFollows = useStoreStateSelector((state) => state.contentCategoriesFollowedSet);

  const follow = (chosen: Slugs) => {
    const slugs = getList(chosen);
    if (slugs.length === 0 || redirectIfLoggedOut({ source: 'followCategory' })) return;
    coverTap(); // a second tap would take it back
    store.setState((state) => markCategoriesFollowed(state, slugs, true));
    void sendWishes('genre', slugs, {
      send: (wanted) => followMultipleContentCategories(apiClient, { slugs: wanted }),
    });
  };

  const unfollow = (chosen: Slugs) => {
    const slugs = getList(chosen);
    if (slugs.length === 0) return;
    store.setState((state) => markCategoriesFollowed(state, slugs, false));
    void sendWishes('genre', slugs, {
      send: (wanted) => unfollowMultipleContentCategories(apiClient, { slugs: wanted }),
    });
  };

  const unknown = isLoggedIn(session) ? null : false;
  return { followedSet: getFollowedSet(getList(categories ?? []), latestFollows, unknown), follow, unfollow };
}

function getFollowedSet(
  categories: readonly FollowableCategory[],
  latestFollows: KeyedRecord<boolean> | null | undefined,
  unknown: false | null,
): KeyedRecord<boolean | null> {
  const followedSet = copyKeyedRecord<boolean | null>(null);
  for (const { slug, followed } of categories) {
    followedSet[slug] = getOwn(followedSet, slug) ?? getOwn(latestFollows, slug) ?? followed ?? unknown;
  }
  return followedSet;
}

/** The cached ranking still knows the old state, so it goes. */
function markCategoriesFollowed(
  state: StoreState,
  slugs: readonly string[],
  followed: boolean,
): Partial<StoreState> {
  const marks = Object.fromEntries(slugs.map((slug) => [slug, followed]));
  return {
    contentCategoriesFollowedSet: { ...state.contentCategoriesFollowedSet, ...marks },
    topContentCategories: null,
  };
}

function getList<TItem>(items: TItem | readonly TItem[]): readonly TItem[] {
  return Array.isArray(items) ? items : [items as TItem];
}
