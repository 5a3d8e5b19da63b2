import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { CoverSensitivity } from '@/features/orgs/cover/CoverSensitivity';
import type { Hero } from '@/features/orgs/cover/heroApi';
import { useHeroWorkFetcher } from '@/features/orgs/cover/useHeroWorkFetcher';
import { warmHero } from '@/features/orgs/cover/warmHero';
import { getOrProcessWorkMetadata } from '@/features/work/workMetadataApi';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { FastImage } from '@/ui/media/FastImage';
import { getHeroUrl } from '@/ui/media/imageUrls';
import { NiceError } from '@/ui/theme/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { fetchOrgCategory } from '../../publisherCallApi';
import { CallFormSection } from '../CallFormSection';
import { CallForWorkHeroCropper } from './CallForWorkHeroCropper';
import { CoverAdvice } from './CoverAdvice';

interface CallCoverSectionProps {
  readonly categoryId: number;
  readonly heroUuid: string | null;
  readonly onChange: (heroUuid: string) => void;
}

/** The picture by which people know the call. It is stored at once. */
export function CallCoverSection({ categoryId, heroUuid, onChange }: CallCoverSectionProps) {
  const apiClient = useApiClient();
  const { colors, isMobile } = useTheme();
  const [work, refreshWork] = useHeroWorkFetcher(heroUuid);
  /** The cover's work that the analysis took for sensitive. */
  const [detectedSlug, setDetectedSlug] = useState<string | null>(null);
  useEffect(() => warmHero(heroUuid), [heroUuid]);

  const handleCategoryHeroUploadComplete = async ({ work: { slug } }: Hero) => {
    const call = await fetchOrgCategory(apiClient, { categoryId });
    if (call.heroUuid) onChange(call.heroUuid);
    const { workHasSensitiveContent } = await getOrProcessWorkMetadata(apiClient, { slug });
    setDetectedSlug(workHasSensitiveContent ? slug : null);
  };

  return (
    <CallFormSection hideDivider subtitle={<CoverAdvice />} title={t('coverImage')}>
      <View style={styles.content}>
        {work ? (
          <CoverSensitivity
            isDetected={work.slug === detectedSlug}
            onChanged={() => {
              setDetectedSlug(null);
              void refreshWork();
            }}
            work={work}
          />
        ) : null}
        {heroUuid ? (
          <View style={[styles.cover, { backgroundColor: colors.panel1 }]}>
            <FastImage
              height="100%"
              resizeMode="contain"
              sourceUrl={getHeroUrl(heroUuid, { size: isMobile ? 'small' : 'large' })}
              width="100%"
            />
          </View>
        ) : null}
        <CallForWorkHeroCropper
          categoryId={categoryId}
          onComplete={(hero) => {
            // The picture itself has arrived: what can't be read now shows next time.
            handleCategoryHeroUploadComplete(hero).catch((error: unknown) =>
              console.warn('Cover not read again', error),
            );
          }}
        >
          {(open, error) => (
            <View style={isMobile ? styles.wideButton : styles.button}>
              {error ? <NiceError colors={colors} error={error} /> : null}
              <SimpleButton onPress={open} style="primary">
                <View style={styles.label}>
                  <PlusThinIcon color={colors.fg} size={14} />
                  <Text color={colors.fg} size={15} weight={600}>
                    {t('uploadCoverImage')}
                  </Text>
                </View>
              </SimpleButton>
            </View>
          )}
        </CallForWorkHeroCropper>
      </View>
    </CallFormSection>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20 },
  cover: { width: '100%', aspectRatio: 100 / 43, borderRadius: 10, overflow: 'hidden' },
  button: { minWidth: 250, gap: 10 },
  wideButton: { width: '100%', gap: 10 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
