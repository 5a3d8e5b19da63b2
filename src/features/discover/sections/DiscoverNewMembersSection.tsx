import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';

import { DiscoverSectionTitle } from './DiscoverSectionTitle';
import { MemberSection, type SectionProps } from './MemberSection';
import { useSensitivityWord } from './useSensitivityWord';

/** Who has just joined. The list is fetched once: nobody joins by the minute. */
export function DiscoverNewMembersSection({ paddingLeft }: SectionProps) {
  const apiClient = useApiClient();
  const excludeSensitiveContent = useHidesSensitive();
  const observed = useScrollViewObservedItem({ id: 'discover-new-members', threshold: 0.5 });
  const { req, refresh } = useProfileWithWorksListFetcher({
    name: `discover/new-members/${useSensitivityWord()}`,
    owner: null,
    refreshKey: '',
    fetchLimit: 30,
    manualRefresh: !observed.isVisible,
    async fetchPage({ offset, limit }) {
      const data = await apiClient.getRequiredRecords<ProfileWithWork>(
        '/v2/profile-search/new-members-with-work',
        'profileWithWork',
        { timeDecayLength: 14, reputationBoost: 2, offset, limit, excludeSensitiveContent },
      );
      return { data };
    },
  });

  return (
    <MemberSection
      id="discover-new"
      observed={observed}
      onRetry={() => refresh()}
      paddingLeft={paddingLeft}
      req={req}
      title={<DiscoverSectionTitle paddingLeft={paddingLeft} title={t('newToPelgra')} />}
      workHeight={145}
    />
  );
}
