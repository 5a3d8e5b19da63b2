import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { useScrollViewObservedItem } from '@/ui/theme/scrollObserver';
import { useTheme } from '@/ui/theme/themes';

import { DiscoverSectionTitle } from './DiscoverSectionTitle';
import { MemberSection } from './MemberSection';
import { useSensitivityWord } from './useSensitivityWord';

interface DiscoverNewMembersSectionProps {
  readonly refreshKey: string;
  readonly paddingLeft: number;
}

/** Who has just joined. The list is fetched once: nobody joins by the minute. */
export function DiscoverNewMembersSection({ paddingLeft }: DiscoverNewMembersSectionProps) {
  const apiClient = useApiClient();
  const { isMobile } = useTheme();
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
      scrollStep={isMobile ? 320 : 640}
      showMessageAfterFollow
      showSpecialty
      title={<DiscoverSectionTitle paddingLeft={paddingLeft} title={t('newToPelgra')} />}
      workHeight={145}
      workWidth={145}
    />
  );
}
