import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/ui/media/FastImage';
import { getHeroUrl } from '@/ui/media/imageUrls';
import { useTheme } from '@/ui/theme/themes';

import { CoverSensitivity } from './CoverSensitivity';
import { useHeroWorkFetcher } from './useHeroWorkFetcher';
import { warmHero } from './warmHero';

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

const styles = StyleSheet.create({ cover: { width: '100%', aspectRatio: 100 / 43 } });
