import { View } from 'react-native';

import { NotableIcon } from '@/ui/icons/NotableIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface NotableNameProps {
  readonly name: string;
  readonly notable?: boolean | null;
  /** The size of the mark; that of the name does well. */
  readonly size: number;
  readonly color?: string;
}

/** Stands within a text: a name, and the mark of a notable profile behind its last word. */
export function NotableName({ name, notable, size, color }: NotableNameProps) {
  const { colors } = useTheme();
  if (!notable) return name;

  const lastWordAt = Math.max(name.lastIndexOf(' '), name.lastIndexOf('-')) + 1;
  return (
    <>
      {name.slice(0, lastWordAt)}
      {/* The mark never stands in a line of its own. */}
      <Text numberOfLines={1}>
        {`${name.slice(lastWordAt)}\u00a0`}
        <View style={{ width: size, height: size, transform: [{ translateY: Math.floor(size / 7) }] }}>
          <NotableIcon color={color ?? colors.fg} size={size} />
        </View>
      </Text>
    </>
  );
}
