import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PromotedMarker } from '@/features/calls/card/PromotedMarker';
import { CallForWorkHorizontalList2Rows } from '@/features/calls/list/CallForWorkHorizontalList';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { useCallListRoute } from '@/features/calls/list/useCallListRoute';
import { useTheme } from '@/ui/theme/themes';

import type { SectionProps } from './SectionProps';
import { SMALL_CALL_CARDS } from './smallCallCards';
import { useCallSection } from './useCallSection';

/** Calls of premium publishers. */
export function GetPublishedPremiumSection({ refreshKey, paddingLeft }: SectionProps) {
  const { isMobile } = useTheme();
  const viewAllRoute = useCallListRoute({ q: 'premium' });
  const section = useCallSection({
    id: 'premium-calls',
    collectionId: 'get-published/premium',
    path: '/v2/submission-categories/random-by-level/premium',
    params: { limit: 30 },
    refreshKey,
  });

  return (
    <View style={{ gap: 20 }}>
      <GetPublishedSectionTitle
        paddingLeft={paddingLeft}
        title={t('premiumPublishers')}
        viewAllRoute={viewAllRoute}
      >
        <PromotedMarker />
      </GetPublishedSectionTitle>
      <CallForWorkHorizontalList2Rows
        {...section}
        {...SMALL_CALL_CARDS}
        groupId="get-published-premium"
        height={isMobile ? 264 : 306}
        itemWidth={isMobile ? 155 : 195}
        paddingLeft={paddingLeft}
      />
    </View>
  );
}
