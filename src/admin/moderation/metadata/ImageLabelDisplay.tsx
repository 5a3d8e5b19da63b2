import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WorkMetadata } from '@/features/work/workMetadata';
import { useTheme } from '@/ui/theme/themes';

import { LabelSection } from './LabelSection';
import { MetadataChip } from './MetadataChip';

/** The things, people and words that the analysis saw. */
export function ImageLabelDisplay({ metadata }: { readonly metadata: WorkMetadata }) {
  const { colors } = useTheme();
  const found = metadata.metadataJson ?? {};
  const imageLabels = found.imageLabels ?? [];
  const faces = found.faces ?? [];
  const celebrities = found.celebrities ?? [];
  const text = found.text ?? [];
  if ([imageLabels, faces, celebrities, text].every((list) => list.length === 0)) return null;

  return (
    <MetadataChip bg={colors.defaultButtonBg} heading={t('imageLabels')} label={t('imageLabels')} width={100}>
      <View style={{ gap: 10 }}>
        <LabelSection
          collapsible
          labels={imageLabels.map(({ name, confidence = 0 }) => ({ name, confidence }))}
          labelStyle={{ minWidth: '25%', maxWidth: '50%' }}
          title={t('detectedObjects')}
        />
        <LabelSection
          collapsible
          labels={faces.map(({ gender, confidence, ageRange }) => ({
            name: gender.value,
            confidence,
            subLabel: `Age (${ageRange.low} - ${ageRange.high})`,
          }))}
          labelStyle={{ width: '25%' }}
          title={t('detectedFaces')}
        />
        <LabelSection
          collapsible
          labels={celebrities.map(({ gender, ...label }) => ({ ...label, subLabel: gender }))}
          labelStyle={{ width: '25%' }}
          title={t('detectedCelebrities')}
        />
        <LabelSection
          collapsible
          labels={text.map(({ text: name, confidence }) => ({ name, confidence }))}
          labelStyle={{ width: '25%' }}
          title={t('detectedText')}
        />
      </View>
    </MetadataChip>
  );
}
