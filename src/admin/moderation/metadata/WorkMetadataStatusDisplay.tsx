import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { WorkMetadataStatus } from '@/core/vocabulary/enums';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { readableWord } from './imageMetadata';

interface WorkMetadataStatusDisplayProps {
  readonly workMetadata: WorkMetadata;
  readonly showFailedReasons?: boolean;
}

/** The three passes of the analysis, each with what became of it. */
export function getMetadataPasses(metadata: WorkMetadata) {
  return [
    {
      label: t('imageLabelsPass'),
      status: metadata.processingStatus,
      failedReason: metadata.processingFailedReason,
    },
    {
      label: t('imageClassifier'),
      status: metadata.imageClassifierStatus ?? WorkMetadataStatus.NotProcessed,
      failedReason: metadata.imageClassifierFailedReason,
    },
    {
      label: t('imageFeatures'),
      status: metadata.imageFeaturesStatus ?? WorkMetadataStatus.NotProcessed,
      failedReason: metadata.imageFeaturesFailedReason,
    },
  ];
}

export function WorkMetadataStatusDisplay(props: WorkMetadataStatusDisplayProps) {
  const { workMetadata, showFailedReasons } = props;
  const { colors } = useTheme();
  return (
    <View style={{ gap: 10 }}>
      {getMetadataPasses(workMetadata).map(({ label, status, failedReason }) => (
        <View key={label}>
          <Text color={colors.semiMuted}>{label}</Text>
          <Text color={getStatusColor(status, colors)}>{readableWord(status)}</Text>
          {showFailedReasons && failedReason ? (
            <Text color={colors.mutedText} size={13}>
              {failedReason}
            </Text>
          ) : null}
        </View>
      ))}
    </View>
  );
}

function getStatusColor(status: WorkMetadataStatus, colors: ThemeColors): string {
  const statusColors: Readonly<Partial<Record<string, string>>> = {
    not_processed: colors.warningBg,
    processing: colors.accent,
    processing_complete: colors.successText,
    processing_failed: colors.failText,
  };
  return statusColors[status] ?? colors.fg;
}
