import { useEffect, useEffectEvent, useRef } from 'react';

import { t } from '@/core/texts/translations';
import { getCreditedProfilesWithWork } from '@/domain/works/workCredits';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';

import { useForYouFeedCollection } from '../useForYouFeedCollection';
import { DiscoverSectionTitle } from './DiscoverSectionTitle';
import { MemberSection, type SectionProps } from './MemberSection';
import { useSensitivityWord } from './useSensitivityWord';

interface DiscoverSuggestedMembersSectionProps extends SectionProps {
  readonly viewerSlug: string;
  readonly followedContentCategorySlugs: readonly string[];
}

/** Who made the works that are loved right now, among those whom the viewer does not know yet. */
export function DiscoverSuggestedMembersSection(props: DiscoverSuggestedMembersSectionProps) {
  const { viewerSlug, followedContentCategorySlugs, refreshKey, paddingLeft } = props;
  const observed = useScrollViewObservedItem({ id: 'discover-suggested-members', threshold: 0.5 });
  const { works, loaded, error, fetchMore } = useForYouFeedCollection({
    collectionId: `discover/suggested-members/${useSensitivityWord()}`,
    decayDays: 10,
    viewerSlug,
    contentCategoryFollowCount: followedContentCategorySlugs.length,
    excludeSensitiveContent: useHidesSensitive(followedContentCategorySlugs),
    refreshKey: Number(refreshKey) || 0,
  });
  const members =
    works &&
    getCreditedProfilesWithWork({ works, forProfileSlug: viewerSlug }).filter(
      ({ profile }) => !profile.followed && !profile.collabed,
    );

  // Who knows everybody on the first page may find somebody on the second, but is not led on for ever.
  const hasLookedFurtherRef = useRef(false);
  const isFruitless = loaded && members?.length === 0;
  const lookFurther = useEffectEvent(() => {
    if (hasLookedFurtherRef.current) return;
    hasLookedFurtherRef.current = true;
    fetchMore();
  });
  useEffect(() => {
    if (isFruitless) lookFurther();
  }, [isFruitless]);

  return (
    <MemberSection
      id="discover-recommended"
      isSilentWhenEmpty
      observed={observed}
      onRetry={fetchMore}
      paddingLeft={paddingLeft}
      req={{ data: members, error: members ? null : error }}
      title={<DiscoverSectionTitle paddingLeft={paddingLeft} title={t('trendingMembers')} />}
      workHeight={196}
    />
  );
}
