import { View } from 'react-native';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

import { CallForWorkCard } from '../card/CallForWorkCard';
import { SponsoredLabel } from './SponsoredLabel';

const GAP = 15;

interface GetPublishedSponsoredSectionContentProps {
  readonly sponsored: readonly SubmissionCategory[];
  readonly paddingLeft: number;
  readonly isVisible: boolean;
}

/** Sponsored calls side by side, marked as such. */
export function GetPublishedSponsoredSectionContent(props: GetPublishedSponsoredSectionContentProps) {
  const { sponsored, paddingLeft, isVisible } = props;
  const { isMobile } = useTheme();
  const itemWidth = isMobile ? 215 : 250;
  const titleHeight = 30 * useTextScale();

  return (
    <View style={{ gap: 4 }}>
      <SponsoredLabel paddingLeft={paddingLeft} />
      {isVisible ? (
        <HorizontalScroller
          getItemKey={({ id }) => String(id)}
          height={titleHeight + (isMobile ? 108 : 126)}
          id="sponsored"
          itemWidth={itemWidth}
          items={sponsored}
          paddingLeft={paddingLeft}
          renderItem={({ item }) => (
            <View style={{ width: itemWidth - GAP }}>
              <CallForWorkCard
                aspectRatio={2}
                category={item}
                groupId="get-published-sponsored"
                horizontalAlign="center"
                logoHeight={25}
                logoWidth={85}
                showTitle
                titleLines={2}
                titleSize={11}
              />
            </View>
          )}
        />
      ) : null}
    </View>
  );
}
