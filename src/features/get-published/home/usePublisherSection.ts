import type { ApiQuery } from '@/core/api/ApiClient';
import { PELGRA_PROFILE_SLUG } from '@/domain/profile/profileRules';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { useSensitiveContentContext } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';

import { useOrgWithWorksListFetcher } from './useOrgWithWorksListFetcher';

interface PublisherSectionOptions {
  readonly id: string;
  /** The section stands at the top of the page, and loads at once. */
  readonly initialIsVisible?: boolean;
  /** Names the list in the store, together with what the member wants to see. */
  readonly collection: string;
  readonly path: string;
  readonly params: ApiQuery;
  readonly refreshKey: string;
  readonly shuffleOrgs?: boolean;
}

/** Publishers with their works for a section that waits until it comes into view. */
export function usePublisherSection(options: PublisherSectionOptions) {
  const { id, initialIsVisible, collection, path, params, refreshKey, shuffleOrgs } = options;
  const { isVisible, viewRef } = useScrollViewObservedItem({ id, initialIsVisible, threshold: 0.5 });
  const alwaysShowSensitive = Boolean(useSensitiveContentContext().alwaysShowSensitive);

  const { req, refresh } = useOrgWithWorksListFetcher({
    enabled: isVisible,
    collectionId: `${collection}/${alwaysShowSensitive ? 'sensitive' : 'non-sensitive'}`,
    path,
    params: { ...params, excludeSensitiveContent: useHidesSensitive() },
    limit: 20,
    refreshKey,
    shuffleOrgs,
  });
  const data = req.data?.filter(({ profile }) => profile.slug !== PELGRA_PROFILE_SLUG) ?? null;
  return { id, isVisible, viewRef, req: { ...req, data }, onRetry: refresh };
}

export type PublisherSection = ReturnType<typeof usePublisherSection>;
