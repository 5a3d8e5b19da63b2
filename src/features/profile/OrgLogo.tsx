import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/platform/images';
import { getLogoUrl } from '@/ui/media/imageUrls';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface OrgLogoProps {
  readonly uuid?: string | null;
  readonly name: string;
  readonly maxWidth?: number;
  readonly maxHeight?: number;
  /** In the middle of the box unless given. */
  readonly align?: 'left' | 'bottom';
  /** Gives all of the logo one colour. */
  readonly tintColor?: string;
}

/** An organisation's logo, as large as its box allows; without one, its name. */
export function OrgLogo({ uuid, name, maxWidth, maxHeight, align, tintColor }: OrgLogoProps) {
  const { colors } = useTheme();
  const box = { width: maxWidth, height: maxHeight };
  if (uuid) {
    const url = getLogoUrl(uuid, maxWidth && maxWidth > 200 ? 1000 : 500, true);
    return (
      <CachedImage
        accessibilityLabel={name}
        contentPosition={align}
        resizeMode="contain"
        source={{ uri: url }}
        style={box}
        tintColor={tintColor}
      />
    );
  }
  return (
    <View style={[styles.box, align && styles[align], box]}>
      <Text center color={colors.veryMuted} numberOfLines={2} size={16}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  left: { alignItems: 'flex-start' },
  bottom: { justifyContent: 'flex-end' },
});
