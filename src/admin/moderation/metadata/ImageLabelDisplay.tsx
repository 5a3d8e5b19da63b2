import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { useTheme } from '@/ui/theme/themes';

import { getImageLabels } from './imageMetadata';
import { LabelSection } from './LabelSection';
import { MetadataChip } from './MetadataChip';

/** The things, people and words that the analysis saw. */
export function ImageLabelDisplay({ metadata }: { readonly metadata: WorkMetadata }) {
  const { colors } = useTheme();
  const { objects, faces, celebrities, text } = getImageLabels(metadata);
  if ([objects, faces, celebrities, text].every((labels) => labels.length === 0)) return null;

  return (
    <MetadataChip bg={colors.defaultButtonBg} heading={t('imageLabels')} label={t('imageLabels')} width={100}>
      <View style={{ gap: 10 }}>
        <LabelSection
          collapsible
          labels={objects}
          labelStyle={{ minWidth: '25%', maxWidth: '50%' }}
          title={t('detectedObjects')}
        />
        <LabelSection collapsible labels={faces} labelStyle={{ width: '25%' }} title={t('detectedFaces')} />
        <LabelSection
          collapsible
          labels={celebrities}
          labelStyle={{ width: '25%' }}
          title={t('detectedCelebrities')}
        />
        <LabelSection collapsible labels={text} labelStyle={{ width: '25%' }} title={t('detectedText')} />
      </View>
    </MetadataChip>
  );
}
