import { slugFrom } from '@/core/texts/strings';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import { getCreditedProfilesWithWork } from '@/domain/works/workCredits';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { getDefaultFeedParamsForFeedType, parseWorkFeedParams } from '@/features/photos/workFeedParams';
import { getFindPeopleRoute } from '@/navigation/routeHelpers';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';

import { fetchPopularWorks } from '../fetchPopularWorks';
import { DiscoverSectionTitle } from './DiscoverSectionTitle';
import { MemberSection, type SectionProps, useCardSize } from './MemberSection';
import { useSensitivityWord } from './useSensitivityWord';

interface DiscoverSpecialtySectionProps extends SectionProps {
  readonly viewerSlug: string | null;
  readonly specialtyName: string;
  readonly title: string;
}

/** Who of one trade made the popular works of late. */
export function DiscoverSpecialtySection(props: DiscoverSpecialtySectionProps) {
  const { viewerSlug, specialtyName, title, refreshKey, paddingLeft } = props;
  const specialtySlug = slugFrom(specialtyName);
  const excludeSensitiveContent = useHidesSensitive();
  const observed = useScrollViewObservedItem({ id: `discover-top-${specialtySlug}`, threshold: 0.5 });
  const ranking = parseWorkFeedParams({
    values: { decayDays: 90 },
    viewerSlug,
    refreshedAt: Number(refreshKey) || 0,
    defaults: { ...getDefaultFeedParamsForFeedType('popular', []), excludeSensitiveContent },
  });
  const { works, error, fetchMore } = useWorkCollectionFetcher({
    collectionId: `discover/top-${specialtySlug}/${useSensitivityWord()}`,
    fetchWorks: fetchPopularWorks,
    extraParams: { ...ranking, specialtyNames: specialtyName, securityLevels: String(ApprovedLevel) },
    enabled: observed.isVisible,
  });
  const members =
    works && getCreditedProfilesWithWork({ works, forProfileSlug: viewerSlug ?? undefined, specialtyName });

  return (
    <MemberSection
      {...useCardSize()}
      id={`discover-specialty-${specialtySlug}`}
      observed={observed}
      onRetry={fetchMore}
      paddingLeft={paddingLeft}
      req={{ data: members, error: members ? null : error }}
      showCity
      showSpecialty={false}
      title={
        <DiscoverSectionTitle
          paddingLeft={paddingLeft}
          title={title}
          viewAllRoute={getFindPeopleRoute({ refreshKey, specialtyName })}
        />
      }
    />
  );
}
