import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Work } from '@/domain/works/work';
import { SensitiveContentToggle } from '@/features/add-work/SensitiveContentToggle';
import { useToggleSensitiveContent } from '@/features/add-work/useToggleSensitiveContent';
import { WorkSensitiveContentMarker } from '@/features/safety/sensitive-content/WorkSensitiveContentMarker';
import { FastImage } from '@/ui/media/FastImage';
import { preloadImageUrl } from '@/ui/media/imageSizes';
import { getHeroImageInfo, getHeroUrl } from '@/ui/media/imageUrls';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { useHeroWorkFetcher } from './useHeroWorkFetcher';

interface CoverPreviewProps {
  readonly heroUuid: string | null;
  /** The cover's work that the analysis took for sensitive. */
  readonly detectedSlug: string | null;
  /** The member has said whether it is. */
  readonly onSensitivityChanged: () => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** The wide picture of a page as it stands, and whether it is marked as sensitive. */
export function CoverPreview({ heroUuid, detectedSlug, onSensitivityChanged, style }: CoverPreviewProps) {
  const { colors, isMobile } = useTheme();
  const [work, refreshWork] = useHeroWorkFetcher(heroUuid);
  useEffect(() => warmHero(heroUuid), [heroUuid]);

  return (
    <>
      {work ? (
        <CoverSensitivity
          isDetected={work.slug === detectedSlug}
          onChanged={() => {
            onSensitivityChanged();
            void refreshWork();
          }}
          work={work}
        />
      ) : null}
      {heroUuid ? (
        <View style={[styles.cover, { backgroundColor: colors.panel1 }, style]}>
          <FastImage
            height="100%"
            resizeMode="contain"
            sourceUrl={getHeroUrl(heroUuid, { size: isMobile ? 'small' : 'large' })}
            width="100%"
          />
        </View>
      ) : null}
    </>
  );
}

/** A new cover is cut to size when somebody first asks for it: not the first visitor. */
function warmHero(heroUuid: string | null) {
  if (!heroUuid) return;
  const { url } = getHeroImageInfo(heroUuid, { size: 'share', fixUploadUrl: false });
  preloadImageUrl(url).catch((error: unknown) => console.log('Hero preload failed', error));
}

interface CoverSensitivityProps {
  readonly work: Pick<Work, 'slug' | 'hasSensitiveContent'>;
  /** What the analysis of a new cover said before the work itself does. */
  readonly isDetected: boolean;
  readonly onChanged: () => void;
}

/** Says whether a cover counts as sensitive, and changes that. */
function CoverSensitivity({ work, isDetected, onChanged }: CoverSensitivityProps) {
  const { slug, hasSensitiveContent } = work;
  const setSensitiveContent = useToggleSensitiveContent();
  return (
    <SlideIn>
      {isDetected || hasSensitiveContent ? (
        <WorkSensitiveContentMarker onRefreshWork={onChanged} work={work} />
      ) : (
        <SensitiveContentToggle
          onToggleSensitiveContent={() =>
            void setSensitiveContent({ slug, hasSensitiveContent: true }).then(onChanged)
          }
        />
      )}
    </SlideIn>
  );
}

const styles = StyleSheet.create({ cover: { width: '100%', aspectRatio: 100 / 43 } });
