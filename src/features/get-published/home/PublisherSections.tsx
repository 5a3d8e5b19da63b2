import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';
import { NOTABLE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { HeroCard } from '@/ui/media/HeroCard';
import { useTheme } from '@/ui/theme/themes';

import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { useCallListRoute } from '../list/useCallListRoute';
import { PublisherStrip } from './PublisherStrip';
import { SectionDescription } from './SectionDescription';
import type { SectionProps } from './SectionProps';
import { usePublisherSection } from './usePublisherSection';

/** Publishers that the staff think highly of, each with one of its works. */
export function GetPublishedNotableSection({ refreshKey, paddingLeft }: SectionProps) {
  const { colors, isMobile } = useTheme();
  const viewAllRoute = useCallListRoute({ q: 'notable' });
  const section = usePublisherSection({
    id: 'notable-pubs',
    initialIsVisible: true,
    collection: 'get-published/notable',
    path: '/../app-api/caching/notable-publishers',
    params: { workMinLoveCount: 1, workLimit: 5 },
    refreshKey,
    shuffleOrgs: true,
  });

  return (
    <View style={{ gap: 15 }}>
      <GetPublishedSectionTitle
        icon={<NotableIcon color={colors.fg} size={20} />}
        paddingLeft={paddingLeft}
        title={t('notablePublishers')}
        viewAllRoute={viewAllRoute}
      >
        <SectionDescription articleId={NOTABLE_ARTICLE_ID} text={t('notablePublishersDescription')} />
      </GetPublishedSectionTitle>
      <PublisherStrip
        cardWidth={isMobile ? 136 : 176}
        gap={10}
        groupId="get-published-notable-pubs"
        height={isMobile ? 210 : 280}
        paddingLeft={paddingLeft}
        section={section}
      >
        {({ profile, works }) => (
          <OrgCardSmall
            aspectRatio={0.66}
            logoHeight={35}
            logoWidth={110}
            org={profile}
            shadeOpacity={0.4}
            work={works[0]}
          />
        )}
      </PublisherStrip>
    </View>
  );
}

/** Publishers by one of their covers that members loved most. */
export function GetPublishedCoversSection({ refreshKey, paddingLeft }: SectionProps) {
  const { isMobile } = useTheme();
  const section = usePublisherSection({
    id: 'pubs-by-cover',
    collection: 'get-published/by-cover',
    path: '/v2/covers/random-top-loved',
    params: { limit: 50, daysAgo: 180, muted: false, mature: false, numWorks: 1 },
    refreshKey,
  });

  return (
    <View style={{ gap: 20 }}>
      <GetPublishedSectionTitle paddingLeft={paddingLeft} title={t('publishersByCover')} />
      <PublisherStrip
        cardWidth={isMobile ? 145 : 200}
        gap={10}
        groupId="get-published-covers"
        height={isMobile ? 194 : 270}
        paddingLeft={paddingLeft}
        section={section}
      >
        {({ works }) => (
          <HeroCard aspectRatio={0.75} borderRadius={0} shadeOpacity={0} size="verySmall" work={works[0]} />
        )}
      </PublisherStrip>
    </View>
  );
}

/** Publishers whose calls are listed here, and who take submissions elsewhere. */
export function GetPublishedOffPlatformSection({ refreshKey, paddingLeft }: SectionProps) {
  const section = usePublisherSection({
    id: 'off-platform-pubs',
    collection: 'get-published/unclaimed',
    path: '/v2/submission-categories/unclaimed-publishers',
    params: { limit: 20, workLimit: 5, workMinLoveCount: 5 },
    refreshKey,
  });

  return (
    <View style={{ gap: 15 }}>
      <GetPublishedSectionTitle paddingLeft={paddingLeft} title={t('offPlatformPublishers')} />
      <PublisherStrip cardWidth={136} gap={10} height={150} paddingLeft={paddingLeft} section={section}>
        {({ profile, works }) => (
          <OrgCardSmall
            aspectRatio={1}
            heroUuid={works[0] ? null : profile.heroUuid}
            logoHeight={35}
            logoWidth={110}
            org={profile}
            shadeOpacity={0.4}
            work={works[0]}
          />
        )}
      </PublisherStrip>
    </View>
  );
}
