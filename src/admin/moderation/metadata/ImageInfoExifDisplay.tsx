import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getExifEntries } from './imageMetadata';
import { MetadataChip } from './MetadataChip';

/** What the camera wrote into the picture. */
export function ImageInfoExifDisplay({ metadata }: { readonly metadata: WorkMetadata }) {
  const { colors } = useTheme();
  const entries = getExifEntries(metadata);
  if (entries.length === 0) return null;

  return (
    <MetadataChip bg={colors.inputBg} heading={t('exifMetadata')} label={t('exifData')} width={80}>
      {entries.map(([label, value]) => (
        <View key={label} style={{ gap: 8, marginBottom: 10 }}>
          <Text>{label}</Text>
          <Text color={colors.semiMuted} size={12}>
            {value}
          </Text>
        </View>
      ))}
    </MetadataChip>
  );
}
