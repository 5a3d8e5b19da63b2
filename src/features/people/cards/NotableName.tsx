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

  // The mark never stands in a line of its own, and a last word that is too long for one can break before its end.
  const endAt = name.search(/.{0,2}$/u);
  return (
    <>
      {name.slice(0, endAt)}
      <Text numberOfLines={1}>
        {`${name.slice(endAt)}\u00a0`}
        <View style={{ width: size, height: size, transform: [{ translateY: Math.floor(size / 7) }] }}>
          <NotableIcon color={color ?? colors.fg} size={size} />
        </View>
      </Text>
    </>
  );
}
