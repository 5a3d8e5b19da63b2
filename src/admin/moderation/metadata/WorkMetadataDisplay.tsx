import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WorkMetadataStatusDisplay } from './WorkMetadataStatusDisplay';

/** Everything that the analysis wrote down, as it stands. */
export function WorkMetadataDisplay({ workMetadata }: { readonly workMetadata: WorkMetadata }) {
  const { colors } = useTheme();
  const parts = [
    { heading: t('imageLabels'), json: workMetadata.metadataJson },
    { heading: t('exifData'), json: workMetadata.imageInfoExif },
    { heading: t('imageClassification'), json: workMetadata.imageClassifierJson },
  ];
  return (
    <View>
      <WorkMetadataStatusDisplay showFailedReasons workMetadata={workMetadata} />
      <View style={[styles.divider, { backgroundColor: colors.divider }]} />
      {parts.map(({ heading, json }) =>
        json ? (
          <View key={heading}>
            <Text
              accessibilityRole="header"
              color={colors.semiMuted}
              size={16}
              style={styles.heading}
              weight={500}
            >
              {heading}
            </Text>
            <Text color={colors.semiMuted} selectable size={13}>
              {JSON.stringify(json, null, 4)}
            </Text>
          </View>
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: 10 },
  heading: { marginVertical: 10 },
});
