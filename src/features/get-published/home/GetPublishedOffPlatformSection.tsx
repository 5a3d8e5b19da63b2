import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { GetPublishedSectionTitle } from '@/features/calls/list/GetPublishedSectionTitle';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';

import { PublisherStrip } from './PublisherStrip';
import type { SectionProps } from './SectionProps';
import { usePublisherSection } from './usePublisherSection';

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
