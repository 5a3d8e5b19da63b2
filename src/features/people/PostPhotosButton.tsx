import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getAddWorkRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface PostPhotosButtonProps {
  /** The genre that the photos start with. */
  readonly categorySlug: string | null;
  /** Whose photos they are; the member's own by default. */
  readonly forProfileSlug: string | null;
  readonly buttonStyle?: 'outline';
  readonly height?: number;
}

export function PostPhotosButton(props: PostPhotosButtonProps) {
  const { categorySlug, forProfileSlug, buttonStyle, height = 36 } = props;
  const { colors } = useTheme();
  const { navigate } = useRouter();
  const isOutline = buttonStyle === 'outline';
  const color = isOutline ? colors.fg : colors.invertedFg;

  const open = () =>
    navigate(getAddWorkRoute({ source: 'feed', category: categorySlug ?? '', slug: forProfileSlug ?? '' }));

  return (
    <SimpleButton
      accessibilityLabel={t('postPhotos')}
      bg={isOutline ? colors.bg : colors.invertedBg}
      height={height}
      onPress={open}
      style={buttonStyle ?? 'filled'}
    >
      <View style={styles.content}>
        <PlusThinIcon color={color} size={13} />
        <Text color={color} numberOfLines={1} size={14} weight={600}>
          {t('postPhotos')}
        </Text>
      </View>
    </SimpleButton>
  );
}

const styles = StyleSheet.create({
  content: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
});
