import { View } from 'react-native';

import type { WorkMetadata } from '@/domain/works/workMetadata';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getMetadataPasses } from '../metadata/WorkMetadataStatusDisplay';

interface FailedReasonProps {
  readonly workMetadata: WorkMetadata;
  readonly size?: number;
}

/** Why passes of an analysis failed; nothing where none did. */
export function WorKMetadataFailedReasonDisplay({ workMetadata, size = 14 }: FailedReasonProps) {
  const { colors } = useTheme();
  const failed = getMetadataPasses(workMetadata).filter(({ failedReason }) => failedReason);
  if (failed.length === 0) return null;

  return (
    <View style={{ gap: 10 }}>
      {failed.map(({ label, failedReason }) => (
        <View key={label}>
          <Text color={colors.semiMuted} size={size}>
            {label}
          </Text>
          <Text size={size}>{failedReason}</Text>
        </View>
      ))}
    </View>
  );
}
