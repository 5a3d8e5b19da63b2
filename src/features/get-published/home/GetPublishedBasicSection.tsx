import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CallForWorkHorizontalList2Rows } from '@/features/calls/list/CallForWorkHorizontalList';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { useCallListRoute } from '@/features/calls/list/useCallListRoute';

import type { SectionProps } from './SectionProps';
import { SMALL_CALL_CARDS } from './smallCallCards';
import { useCallSection } from './useCallSection';

/** Calls of all the other publishers. */
export function GetPublishedBasicSection({ refreshKey, paddingLeft }: SectionProps) {
  const viewAllRoute = useCallListRoute({ q: 'more' });
  const section = useCallSection({
    id: 'basic-calls',
    collectionId: 'get-published/basic',
    path: '/v2/submission-categories/random-by-level/basic',
    params: { limit: 30 },
    refreshKey,
  });

  return (
    <View style={{ gap: 15 }}>
      <GetPublishedSectionTitle
        paddingLeft={paddingLeft}
        title={t('basicPublishers')}
        viewAllRoute={viewAllRoute}
      />
      <CallForWorkHorizontalList2Rows
        {...section}
        {...SMALL_CALL_CARDS}
        groupId="get-published-basic"
        height={264}
        itemWidth={155}
        paddingLeft={paddingLeft}
      />
    </View>
  );
}
