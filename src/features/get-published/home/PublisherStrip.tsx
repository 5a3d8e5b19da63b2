import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';
import { useTextScale } from '@/ui/theme/useTextScale';

import type { PublisherSection } from './usePublisherSection';

/** The part of the strip that grows with the phone's text size. */
const INFO_HEIGHT = 20;

interface PublisherStripProps {
  readonly section: PublisherSection;
  readonly paddingLeft: number;
  readonly height: number;
  readonly cardWidth: number;
  readonly gap: number;
  /** Names the list that a publisher is opened from. */
  readonly groupId?: string;
  /** Stands under the card. */
  readonly renderInfo?: (item: ProfileWithWork) => ReactNode;
  readonly children: (item: ProfileWithWork, index: number) => ReactNode;
}

/** Publishers side by side; each card opens its publisher. */
export function PublisherStrip(props: PublisherStripProps) {
  const { section, paddingLeft, cardWidth, gap, groupId, renderInfo, children } = props;
  const { id, isVisible, viewRef, req, onRetry } = section;
  const textScale = useTextScale();
  const height = props.height + (renderInfo ? INFO_HEIGHT * (textScale - 1) : 0);

  return (
    <View collapsable={false} ref={viewRef} style={{ minHeight: height }}>
      {isVisible ? (
        <LoadingContent onRetry={onRetry} req={req} style={{ minHeight: height }}>
          {(publishers) => (
            <HorizontalScroller
              getItemKey={({ profile }) => String(profile.id)}
              height={height}
              id={id}
              itemWidth={cardWidth + gap}
              items={publishers}
              paddingLeft={paddingLeft}
              renderItem={({ item, index }) => (
                <View style={{ width: cardWidth }}>
                  <ProfileLink
                    accessibilityLabel={item.profile.fullName}
                    groupId={groupId}
                    slug={item.profile.slug}
                  >
                    {children(item, index)}
                  </ProfileLink>
                  {renderInfo?.(item)}
                </View>
              )}
            />
          )}
        </LoadingContent>
      ) : null}
    </View>
  );
}
