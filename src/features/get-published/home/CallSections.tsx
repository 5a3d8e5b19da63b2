import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { defaultGetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { ONLY_ON_PELGRA_ARTICLE_ID, PUB_FAST_PRO_RESPONSE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { PriorityReviewIcon } from '@/ui/icons/PriorityReviewIcon';
import { T } from '@/ui/theme/T';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CallForWorkHorizontalList, CallForWorkHorizontalList2Rows } from '../list/CallForWorkHorizontalList';
import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { useCallListRoute } from '../list/useCallListRoute';
import { useCallsForWorkModal } from '../list/useCallsForWorkModal';
import { PromotedMarker } from './PromotedMarker';
import { SectionDescription } from './SectionDescription';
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

/** Cards of the sections that show many publishers in little room. */
const SMALL_CALL_CARDS = {
  aspectRatio: 1.9,
  logoWidth: 90,
  logoHeight: 25,
  shadeOpacity: 0.5,
  horizontalAlign: 'center',
  showGenre: false,
} as const;

const styles = StyleSheet.create({ band: { gap: 20, paddingVertical: 30 } });
