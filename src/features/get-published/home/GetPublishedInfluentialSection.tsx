import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';
import { INFLUENTIAL_PUBLISHERS_ARTICLE_ID } from '@/ui/help/helpArticles';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { useCallListRoute } from '../list/useCallListRoute';
import { PublisherStrip } from './PublisherStrip';
import { SectionDescription } from './SectionDescription';
import type { SectionProps } from './SectionProps';
import { usePublisherSection } from './usePublisherSection';

/** The publishers that most members submit to, the first one first. */
export function GetPublishedInfluentialSection({ refreshKey, paddingLeft }: SectionProps) {
  const { colors, isMobile } = useTheme();
  const viewAllRoute = useCallListRoute({ q: 'influential' });
  const section = usePublisherSection({
    id: 'influential-pubs',
    initialIsVisible: true,
    collection: 'get-published/influential',
    path: '/../app-api/caching/influential-publishers',
    params: {
      minPercentile: 0.8,
      daysAgo: 90,
      rejectPenalty: 2,
      limit: 20,
      workLimit: 5,
      workMinLoveCount: 20,
      excludeWithAdminTags: 'exclude-influential',
    },
    refreshKey,
  });

  return (
    <View style={[styles.band, { backgroundColor: colors.panel1 }]}>
      <GetPublishedSectionTitle
        paddingLeft={paddingLeft}
        title={t('popularPublishers')}
        viewAllRoute={viewAllRoute}
      >
        <SectionDescription
          articleId={INFLUENTIAL_PUBLISHERS_ARTICLE_ID}
          text={t('popularPublishersDescription')}
        />
      </GetPublishedSectionTitle>
      <PublisherStrip
        cardWidth={isMobile ? 136 : 176}
        gap={10}
        groupId="get-published-influential-pubs"
        height={isMobile ? 150 : 200}
        paddingLeft={paddingLeft}
        section={section}
      >
        {({ profile, works }, index) => (
          <>
            <OrgCardSmall
              aspectRatio={1}
              heroTopOffset={0.1}
              logoHeight={35}
              logoWidth={110}
              org={profile}
              shadeOpacity={0.4}
              work={works[0]}
            />
            <View style={styles.rank}>
              <Text color={darkColors.fg} size={12} weight={600}>
                {index + 1}
              </Text>
            </View>
          </>
        )}
      </PublisherStrip>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 15, paddingTop: 30, paddingBottom: 20 },
  rank: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
