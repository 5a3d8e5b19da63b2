import { Text, type TextProps } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface FactProps extends Pick<TextProps, 'color' | 'weight'> {
  readonly children?: string | null | false;
  /** The merge would lose it. */
  readonly isLost?: boolean;
}

/** A plain value, or a dash where there is none. */
export function Fact({ children, isLost = false, color, weight }: FactProps) {
  const { colors } = useTheme();
  return (
    <Text
      color={color ?? (children ? colors.fg : colors.muted)}
      size={15}
      textDecoration={isLost && children ? 'line-through' : undefined}
      weight={weight}
    >
      {children || '—'}
    </Text>
  );
}
