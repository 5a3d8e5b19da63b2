import { useApiClient } from '@/core/AppContext';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getCitySearchParams, parseCityInfo } from '@/domain/places/cities';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { getFindPeopleRoute } from '@/navigation/routeHelpers';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';

import { searchProfiles } from '../searchProfiles';
import { DiscoverSectionTitle } from './DiscoverSectionTitle';
import { MemberSection, useCardSize } from './MemberSection';
import { shuffleForStrip } from './shuffleForStrip';
import { useSensitivityWord } from './useSensitivityWord';

const PAGE = 20;

interface DiscoverNearbyMembersSectionProps {
  /** While it stays the same, the members that were found are shown again. */
  readonly refreshKey: string | null;
  readonly paddingLeft: number;
  readonly followedContentCategorySlugs?: readonly string[];
  /** `false` leaves the heading to the caller. */
  readonly showTitle?: boolean;
}

/** Members around the viewer's city. */
export function DiscoverNearbyMembersSection(props: DiscoverNearbyMembersSectionProps) {
  const { refreshKey, paddingLeft, followedContentCategorySlugs, showTitle = true } = props;
  const apiClient = useApiClient();
  const session = useSession();
  const city = isLoggedIn(session) ? parseCityInfo(session.detail.city) : null;
  const area = { ...getCitySearchParams(city), nearYou: true };
  const hidesSensitive = useHidesSensitive(followedContentCategorySlugs);
  const observed = useScrollViewObservedItem({
    id: 'discover-nearby-members',
    threshold: 0.5,
    initialIsVisible: true,
  });
  const { req, refresh } = useProfileWithWorksListFetcher({
    name: `discover/nearby-members/${useSensitivityWord()}`,
    owner: null,
    query: area,
    refreshKey,
    fetchLimit: PAGE,
    manualRefresh: !observed.isVisible,
    async fetchPage({ offset, limit }) {
      const { data } = await searchProfiles(apiClient, {
        ...area,
        sensitiveContentDecay: hidesSensitive ? 0.2 : null,
        excludeSensitiveContent: hidesSensitive,
        workLimit: 2,
        offset,
        limit,
      });
      return { data: shuffleForStrip(data), complete: true };
    },
  });

  return (
    <MemberSection
      {...useCardSize()}
      id="discover-nearby"
      observed={observed}
      onRetry={() => refresh()}
      paddingLeft={paddingLeft}
      req={req}
      showCity
      title={
        showTitle ? (
          <DiscoverSectionTitle
            paddingLeft={paddingLeft}
            title={t('nearYou')}
            viewAllRoute={city && getFindPeopleRoute({ refreshKey, ...area })}
          />
        ) : null
      }
    />
  );
}
