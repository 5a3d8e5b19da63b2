import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useSubjectLabels } from '@/ui/controls/subject';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** The shape of the tiles without a picture: width by height. */
export const TILE_RATIO = 0.73;

interface TileProps {
  readonly height: number;
  readonly borderRadius?: number;
}

export function ErrorTile({ height }: TileProps) {
  const { colors } = useTheme();
  return (
    <View
      accessibilityLabel={t('somethingWentWrong')}
      accessibilityRole="image"
      style={[styles.tile, { width: height * TILE_RATIO, height, backgroundColor: colors.panel1 }]}
    >
      <ErrorFilledIcon color={colors.semiMuted} size={24} />
    </View>
  );
}

interface EmptyTileProps extends TileProps {
  readonly isPublicWork?: boolean;
  /** There are works, but none that may show here. */
  readonly isHiding?: boolean;
}

export function EmptyTile({ height, borderRadius, isPublicWork, isHiding = false }: EmptyTileProps) {
  const { colors } = useTheme();
  const size = { width: height * TILE_RATIO, height };
  const color = { borderRadius, backgroundColor: colors.panel1 };
  return (
    <View style={[styles.tile, size, color, isHiding && styles.hiding]}>
      <Text center color={colors.muted} size={14}>
        {t(isHiding ? 'sensitivePhotosHidden' : isPublicWork ? 'noPublicPhotos' : 'noProfileWork')}
      </Text>
    </View>
  );
}

export function MoreTile({ height, borderRadius, onPress }: TileProps & { readonly onPress: () => void }) {
  const { colors } = useTheme();
  const labelOf = useSubjectLabels();
  const size = { width: height * TILE_RATIO, height };
  const corners = { borderTopRightRadius: borderRadius, borderBottomRightRadius: borderRadius };
  return (
    <Pressable
      accessibilityLabel={labelOf(t('morePhotos'))}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        size,
        corners,
        { backgroundColor: pressed ? colors.panel2 : colors.panel1 },
      ]}
    >
      <Text center color={colors.semiMuted} size={16} weight={500}>
        {t('more')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', padding: 5 },
  hiding: { minWidth: 110 }, // also beside a small card
});
