import { snakeCaseToTitleCase } from '@/core/texts/strings';
import { PublisherAccountStatus } from '@/core/vocabulary/enums';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const STATUS_COLORS: Partial<Record<PublisherAccountStatus, keyof ThemeColors>> = {
  [PublisherAccountStatus.Open]: 'successText',
  [PublisherAccountStatus.TemporarilyBanned]: 'warningBg',
  [PublisherAccountStatus.PermanentlyBanned]: 'destructiveFg',
};

interface PublisherStatusTextProps {
  readonly status: PublisherAccountStatus;
  /** For the statuses that are neither good nor bad. */
  readonly plainColor: string;
  /** What else there is to say. */
  readonly suffix?: string;
}

/** How a magazine's account stands: "Temporarily Banned". */
export function PublisherStatusText({ status, plainColor, suffix = '' }: PublisherStatusTextProps) {
  const { colors } = useTheme();
  const colorName = STATUS_COLORS[status];
  return (
    <Text color={colorName ? colors[colorName] : plainColor}>
      {snakeCaseToTitleCase(status)}
      {suffix}
    </Text>
  );
}
