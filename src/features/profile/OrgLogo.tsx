import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/platform/images';
import { getLogoUrl } from '@/ui/media/imageUrls';
import { useImageDimensions } from '@/ui/media/useImageDimensions';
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
  const url = uuid ? getLogoUrl(uuid, maxWidth && maxWidth > 200 ? 1000 : 500, true) : null;
  // Only a logo that stands on the bottom edge needs its own height.
  const natural = useImageDimensions({ imageUrl: align === 'bottom' ? url : null });
  const isUnknown = align === 'bottom' && url !== null && natural.width === 0 && !natural.failed;
  const height =
    natural.width > 0 && maxWidth && maxHeight
      ? Math.min(maxHeight, (natural.height / natural.width) * maxWidth)
      : maxHeight;

  return (
    <View
      style={[
        styles.box,
        align && styles[align],
        { width: maxWidth, height: maxHeight, opacity: isUnknown ? 0 : 1 },
      ]}
    >
      {url ? (
        <CachedImage
          accessibilityLabel={name}
          resizeMode="contain"
          source={{ uri: url }}
          style={{ width: maxWidth, height, tintColor }}
        />
      ) : (
        <Text center color={colors.veryMuted} size={16}>
          {name}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  left: { alignItems: 'flex-start' },
  bottom: { justifyContent: 'flex-end' },
});
