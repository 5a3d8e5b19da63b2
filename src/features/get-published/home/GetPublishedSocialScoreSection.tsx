import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CallForWorkHorizontalList } from '@/features/calls/list/CallForWorkHorizontalList';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { defaultGetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { useTheme } from '@/ui/theme/themes';

import type { SectionProps } from './SectionProps';
import { useCallSection } from './useCallSection';

const FILTERS = { ...defaultGetPublishedFilters, sort: 'socialScore' } as const;

/** Calls of the publishers that reach most people. */
export function GetPublishedSocialScoreSection({ refreshKey, paddingLeft }: SectionProps) {
  const { colors } = useTheme();
  const section = useCallSection({
    id: 'social-score-calls',
    collectionId: 'get-published/social-score',
    path: '/v2/submission-categories/search-and-filter',
    params: { limit: 10 },
    filters: FILTERS,
    refreshKey,
  });

  return (
    <View style={{ gap: 20 }}>
      <GetPublishedSectionTitle
        icon={<InstagramIcon color={colors.slightlyMuted} size={24} />}
        paddingLeft={paddingLeft}
        subtitle={t('socialScoreSectionDescription')}
        title={t('socialScoreSectionTitle')}
      />
      <CallForWorkHorizontalList
        {...section}
        groupId="get-published-social-section"
        paddingLeft={paddingLeft}
      />
    </View>
  );
}
