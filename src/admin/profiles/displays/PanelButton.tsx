import { Pressable } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface PanelButtonProps {
  readonly children: string;
  /** For a button that opens and closes what stands below it. */
  readonly isOpen?: boolean;
  readonly onPress: () => void;
}

/** A quiet button among the lines of the staff's sidebar. */
export function PanelButton({ children, isOpen, onPress }: PanelButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={isOpen}
      hitSlop={{ top: 8, bottom: 16, right: 20 }}
      onPress={onPress}
    >
      <Text color={colors.semiMuted} size={13} textDecoration="underline">
        {children}
      </Text>
    </Pressable>
  );
}
