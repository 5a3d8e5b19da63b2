import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CachedImage } from '@/platform/images';
import { SubjectContext } from '@/ui/controls/subject';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { getWorkImageInfo } from '@/ui/media/imageUrls';
import { darkColors, getTransparentColor, lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CloseButton } from '../card/CloseButton';
import type { EditableWorkSetItem } from '../set/workSet';

interface RearrangeWorkItemProps {
  readonly item: EditableWorkSetItem;
  /** From 1. */
  readonly position: number;
  readonly onRemove?: () => void;
}

export function RearrangeWorkItem({ item, position, onRemove }: RearrangeWorkItemProps) {
  const { colors } = useTheme();
  const name = `${t('photo')} ${position}`;
  const url =
    item.status === 'synced'
      ? getWorkImageInfo(item.work, { size: 'verySmall' }).url
      : item.tempWork._previewUrl;

  return (
    <View style={[styles.card, { borderColor: colors.divider }]}>
      {url ? (
        <CachedImage
          accessibilityLabel={name}
          resizeMode="contain"
          source={{ uri: url }}
          style={styles.image}
        />
      ) : null}
      {item.status === 'failed' ? (
        <View style={styles.veil}>
          <ErrorFilledIcon color={darkColors.fg} size={30} />
        </View>
      ) : null}
      <View style={styles.position}>
        <Text aria-hidden color={lightColors.fg} size={14} weight={600}>
          {position}
        </Text>
      </View>
      {onRemove ? (
        <View style={styles.remove}>
          <SubjectContext value={name}>
            <CloseButton onPress={onRemove} size={26} />
          </SubjectContext>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '94%', height: '94%', borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: getTransparentColor(darkColors.bg, 128),
  },
  position: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: lightColors.bg,
  },
  remove: { position: 'absolute', top: 8, right: 8 },
});
