import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PromotedMarker } from '@/features/calls/card/PromotedMarker';
import { CallForWorkHorizontalList2Rows } from '@/features/calls/list/CallForWorkHorizontalList';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { useCallListRoute } from '@/features/calls/list/useCallListRoute';
import { useCallsForWorkModal } from '@/features/calls/list/useCallsForWorkModal';

import type { SectionProps } from './SectionProps';
import { useCallSection } from './useCallSection';

const GROUP_ID = 'get-published-elite';

/** Calls of the publishers of the highest level. */
export function GetPublishedEliteSection({ refreshKey, paddingLeft }: SectionProps) {
  const viewAllRoute = useCallListRoute({ q: 'elite' });
  const [callsModal, showCalls] = useCallsForWorkModal({ groupId: GROUP_ID, refreshKey });
  const section = useCallSection({
    id: 'elite-calls',
    initialIsVisible: true,
    collectionId: 'get-published/elite',
    path: '/v2/submission-categories/random-by-level/elite',
    params: { limit: 20 },
    refreshKey,
  });

  return (
    <View style={{ gap: 20 }}>
      <GetPublishedSectionTitle
        paddingLeft={paddingLeft}
        title={t('elitePublishers')}
        viewAllRoute={viewAllRoute}
      >
        <PromotedMarker />
      </GetPublishedSectionTitle>
      <CallForWorkHorizontalList2Rows
        {...section}
        groupId={GROUP_ID}
        onShowMoreCalls={showCalls}
        paddingLeft={paddingLeft}
      />
      {callsModal}
    </View>
  );
}
