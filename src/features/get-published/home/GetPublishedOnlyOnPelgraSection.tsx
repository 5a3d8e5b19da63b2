import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CallForWorkHorizontalList } from '@/features/calls/list/CallForWorkHorizontalList';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { ONLY_ON_PELGRA_ARTICLE_ID } from '@/ui/help/helpArticles';

import { SectionDescription } from './SectionDescription';
import type { SectionProps } from './SectionProps';
import { useCallSection } from './useCallSection';

/** Calls that take submissions nowhere else. */
export function GetPublishedOnlyOnPelgraSection({ refreshKey, paddingLeft }: SectionProps) {
  const section = useCallSection({
    id: 'only-on-pelgra-calls',
    collectionId: 'get-published/only-on-pelgra',
    path: '/v2/submission-categories/only-on-pelgra',
    params: { limit: 20 },
    refreshKey,
  });

  return (
    <View style={{ gap: 20 }}>
      <GetPublishedSectionTitle paddingLeft={paddingLeft} title={t('onlyOnPelgra')}>
        <SectionDescription articleId={ONLY_ON_PELGRA_ARTICLE_ID} text={t('onlyOnPelgraDescription')} />
      </GetPublishedSectionTitle>
      <CallForWorkHorizontalList
        {...section}
        groupId="get-published-only-on-pelgra"
        paddingLeft={paddingLeft}
      />
    </View>
  );
}
