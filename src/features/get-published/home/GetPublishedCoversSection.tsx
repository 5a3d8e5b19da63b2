import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { HeroCard } from '@/ui/media/HeroCard';
import { useTheme } from '@/ui/theme/themes';

import { PublisherStrip } from './PublisherStrip';
import type { SectionProps } from './SectionProps';
import { usePublisherSection } from './usePublisherSection';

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
