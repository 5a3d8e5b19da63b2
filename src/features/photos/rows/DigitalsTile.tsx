import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isDigitalVideoShotType, MODEL_DIGITAL_ASPECT_RATIO } from '@/domain/measurements/modelDigitals';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import { AttachmentPreview } from '@/features/attachments/AttachmentPreview';
import { DIGITAL_LABELS } from '@/features/model-card/digitalLabels';
import { ModelDigitalModal } from '@/features/model-card/ModelDigitalModal';
import { useSubjectLabels } from '@/ui/controls/subject';
import { WORK_IMAGE_SIZES } from '@/ui/media/imageUrls';
import { AccentGradient } from '@/ui/theme/gradients';
import { useTheme } from '@/ui/theme/themes';

interface DigitalsTileProps {
  readonly digitals: readonly ProfileModelDigital[];
  readonly height: number;
  /** Without it, the digitals don't open. */
  readonly profileSlug?: string | null;
}

/** The digitals of a model, side by side. */
export function DigitalsTile({ digitals, height, profileSlug }: DigitalsTileProps) {
  const { colors } = useTheme();
  const [selected, setSelected] = useState<ProfileModelDigital | null>(null);

  return (
    <View style={[styles.line, { backgroundColor: colors.bg }]}>
      {digitals.map((digital) => {
        const isVideo = isDigitalVideoShotType(digital.shotType);
        return (
          <View
            key={digital.id}
            style={[
              { backgroundColor: colors.panel2 },
              isVideo && { borderRightWidth: 1, borderRightColor: colors.bg },
            ]}
          >
            {isVideo ? (
              <AccentGradient
                endColor={colors.panel2}
                startColor={colors.panel0}
                style={StyleSheet.absoluteFill}
              />
            ) : null}
            <DigitalPreviewItem
              digital={digital}
              height={height}
              onSelect={setSelected}
              width={height * MODEL_DIGITAL_ASPECT_RATIO}
            />
          </View>
        );
      })}
      {selected && profileSlug ? (
        <ModelDigitalModal
          digitals={digitals}
          forProfileSlug={profileSlug}
          initialDigital={selected}
          onClose={() => setSelected(null)}
        />
      ) : null}
    </View>
  );
}

interface DigitalPreviewItemProps {
  readonly digital: ProfileModelDigital;
  readonly width: number;
  readonly height: number;
  readonly onSelect: (digital: ProfileModelDigital) => void;
}

const { width: imageWidth, height: imageHeight } = WORK_IMAGE_SIZES.verySmall;

/** One digital; a video says which one it is. */
export function DigitalPreviewItem({ digital, width, height, onSelect }: DigitalPreviewItemProps) {
  const { attachment, shotType } = digital;
  const labelOf = useSubjectLabels();
  return (
    <Pressable
      accessibilityLabel={labelOf(t(DIGITAL_LABELS[shotType]))}
      accessibilityRole="button"
      onPress={() => onSelect(digital)}
      style={{ width, height }}
    >
      {attachment ? (
        <AttachmentPreview
          attachment={attachment}
          disableBorder
          height={height}
          imageHeight={imageHeight}
          imageWidth={imageWidth}
          label={isDigitalVideoShotType(shotType) ? t(DIGITAL_LABELS[shotType]) : undefined}
          topOffset={0}
          width={width}
        />
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', height: '100%' } });
