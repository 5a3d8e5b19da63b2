import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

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
  readonly style?: StyleProp<ViewStyle>;
}

/** An organisation's logo, as large as its box allows, or its name where there is no logo. */
export function OrgLogo({ uuid, name, maxWidth, maxHeight, align, tintColor, style }: OrgLogoProps) {
  const { colors } = useTheme();
  const [failedUuid, setFailedUuid] = useState<string | null>(null);
  const shownUuid = uuid === failedUuid ? null : uuid;
  const hasName = !shownUuid || !maxWidth || !maxHeight; // it gives the box its size, too

  return (
    <View
      style={[
        styles.box,
        hasName && styles.clip,
        align && styles[align],
        { width: maxWidth, height: maxHeight },
        style,
      ]}
    >
      {hasName ? (
        <Text
          aria-hidden={Boolean(shownUuid)}
          center
          color={colors.veryMuted}
          numberOfLines={2}
          size={16}
          style={shownUuid ? styles.covered : undefined}
        >
          {name}
        </Text>
      ) : null}
      {shownUuid ? (
        <CachedImage
          accessibilityLabel={name}
          contentPosition={align}
          onError={() => setFailedUuid(shownUuid)}
          resizeMode="contain"
          source={{ uri: getLogoUrl(shownUuid, maxWidth && maxWidth > 200 ? 1000 : 500, true) }}
          style={StyleSheet.absoluteFill}
          tintColor={tintColor}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  clip: { overflow: 'hidden' },
  left: { alignItems: 'flex-start' },
  bottom: { justifyContent: 'flex-end' },
  covered: { opacity: 0 },
});
