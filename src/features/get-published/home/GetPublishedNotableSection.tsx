import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { useCallListRoute } from '@/features/calls/list/useCallListRoute';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';
import { NOTABLE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { useTheme } from '@/ui/theme/themes';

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
