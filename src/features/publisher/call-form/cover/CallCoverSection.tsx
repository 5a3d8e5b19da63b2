import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { getOrProcessWorkMetadata } from '@/domain/works/workMetadataApi';
import { CoverPreview } from '@/features/orgs/cover/CoverPreview';
import type { Hero } from '@/features/orgs/cover/heroApi';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CallFormSection } from '../CallFormSection';
import { CallForWorkHeroCropper } from './CallForWorkHeroCropper';
import { CoverAdvice } from './CoverAdvice';

interface CallCoverSectionProps {
  readonly categoryId: number;
  readonly heroUuid: string | null;
  /** The call has another cover; ends once its id is known. */
  readonly onChange: () => Promise<unknown>;
}

/** The picture by which people know the call. It is stored at once. */
export function CallCoverSection({ categoryId, heroUuid, onChange }: CallCoverSectionProps) {
  const apiClient = useApiClient();
  const { colors, isMobile } = useTheme();
  /** The cover's work that the analysis took for sensitive. */
  const [detectedSlug, setDetectedSlug] = useState<string | null>(null);

  const handleCategoryHeroUploadComplete = async ({ work: { slug } }: Hero) => {
    await onChange();
    const { workHasSensitiveContent } = await getOrProcessWorkMetadata(apiClient, { slug });
    setDetectedSlug(workHasSensitiveContent ? slug : null);
  };

  return (
    <CallFormSection hideDivider subtitle={<CoverAdvice />} title={t('coverImage')}>
      <View style={styles.content}>
        <CoverPreview
          detectedSlug={detectedSlug}
          heroUuid={heroUuid}
          onSensitivityChanged={() => setDetectedSlug(null)}
          style={styles.cover}
        />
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
              {error ? <NiceError error={error} /> : null}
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
  cover: { borderRadius: 10, overflow: 'hidden' },
  button: { minWidth: 250, gap: 10 },
  wideButton: { width: '100%', gap: 10 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
