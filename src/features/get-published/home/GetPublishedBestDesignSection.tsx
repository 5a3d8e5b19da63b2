import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';
import { BEST_IN_DESIGN_ARTICLE_ID } from '@/ui/help/helpArticles';
import { AwardIcon } from '@/ui/icons/AwardIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { BackdropGradient } from './BackdropGradient';
import { PublisherStrip } from './PublisherStrip';
import { SectionDescription } from './SectionDescription';
import type { SectionProps } from './SectionProps';
import { usePublisherSection } from './usePublisherSection';

/** Publications that the staff chose for their design. */
export function GetPublishedBestDesignSection({ refreshKey, paddingLeft }: SectionProps) {
  const { colors, isMobile } = useTheme();
  const section = usePublisherSection({
    id: 'admin-tag-design',
    collection: 'get-published/admin-tag/design',
    path: '/../app-api/caching/orgs-by-admin-tag',
    params: { adminTag: 'design', workMinLoveCount: 1, workLimit: 5 },
    refreshKey,
    shuffleOrgs: true,
  });

  return (
    <View style={[styles.band, { paddingBottom: isMobile ? 30 : 40 }]}>
      <BackdropGradient />
      <View style={[styles.header, { paddingHorizontal: paddingLeft }]}>
        <AwardIcon color={colors.fg} size={40} />
        <View style={styles.title}>
          <Text accessibilityRole="header" size={18} weight={600}>
            {t('bestInDesign')}
          </Text>
          <SectionDescription articleId={BEST_IN_DESIGN_ARTICLE_ID} text={t('bestInDesignDescription')} />
        </View>
      </View>
      <PublisherStrip
        cardWidth={isMobile ? 160 : 230}
        gap={isMobile ? 10 : 20}
        groupId="get-published-best-design"
        height={isMobile ? 270 : 380}
        paddingLeft={paddingLeft}
        renderInfo={({ profile }) => (
          <Text center color={colors.muted} numberOfLines={1} size={14} style={styles.city}>
            {profile.cityName}
          </Text>
        )}
        section={section}
      >
        {({ profile, works }) => (
          <OrgCardSmall
            aspectRatio={0.66}
            logoHeight={isMobile ? 35 : 55}
            logoWidth={isMobile ? 110 : 170}
            org={profile}
            shadeOpacity={0.2}
            work={works[0]}
          />
        )}
      </PublisherStrip>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 25, paddingTop: 25, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  title: { flex: 1, gap: 3 },
  city: { paddingTop: 10 },
});
