import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CallForWorkHorizontalList } from '@/features/calls/list/CallForWorkHorizontalList';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { PUB_FAST_PRO_RESPONSE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { PriorityReviewIcon } from '@/ui/icons/PriorityReviewIcon';
import { T } from '@/ui/theme/T';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SectionDescription } from './SectionDescription';
import type { SectionProps } from './SectionProps';
import { useCallSection } from './useCallSection';

/** Calls that cost nothing and answer soon. */
export function GetPublishedProSection({ refreshKey, paddingLeft }: SectionProps) {
  const { colors } = useTheme();
  const section = useCallSection({
    id: 'pro-calls',
    collectionId: 'get-published/pro-plus',
    path: '/v2/submission-categories/pro-plus-categories',
    params: { limit: 20, minPrice: 0, maxPrice: 0, maxReviewTimeInHours: 48 },
    refreshKey,
  });

  return (
    <View style={[styles.band, { backgroundColor: colors.panel1 }]}>
      <GetPublishedSectionTitle
        icon={<PriorityReviewIcon color={colors.slightlyMuted} size={24} />}
        paddingLeft={paddingLeft}
        title={<T components={[{ component: Text, props: { weight: 600 } }]} id="freeProPriorityReview" />}
      >
        <SectionDescription
          articleId={PUB_FAST_PRO_RESPONSE_ARTICLE_ID}
          text={t('proCallsForWorkDescription')}
        />
      </GetPublishedSectionTitle>
      <CallForWorkHorizontalList {...section} groupId="get-published-pro" paddingLeft={paddingLeft} />
    </View>
  );
}

const styles = StyleSheet.create({ band: { gap: 20, paddingVertical: 30 } });
