import { formatNumber } from '@/core/texts/strings';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface DeleteCountProps {
  readonly count: number;
  readonly label: string;
  readonly size?: number;
}

/** "1,204 photos" */
export function DeleteCount({ count, label, size = 14 }: DeleteCountProps) {
  const { colors } = useTheme();
  return (
    <Text color={colors.fg} lineHeight={1.5} size={size}>
      {formatNumber(count)} <Text color={colors.mutedText}>{label.toLocaleLowerCase()}</Text>
    </Text>
  );
}
