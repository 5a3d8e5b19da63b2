import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { darkColors } from '@/ui/theme/palette';

interface ImageFilterProps {
  /** Of the square that the picture stands in. */
  readonly size: number;
  readonly width: number;
  readonly height: number;
  readonly image: ReactNode;
  readonly onRemove: () => void;
}

/** The picture that a search goes by. */
export function ImageFilter({ size, width, height, image, onRemove }: ImageFilterProps) {
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={{ width, height }}>
        <View style={[styles.frame, { width, height }]}>{image}</View>
        <IconButton
          bg={REMOVE_BG}
          box={30}
          color={darkColors.fg}
          icon={XThinIcon}
          label={t('removeFromSearch')}
          onPress={onRemove}
          size={12}
          style={styles.remove}
        />
      </View>
    </View>
  );
}

const REMOVE_BG = 'rgba(0, 0, 0, 0.5)';

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  frame: { borderRadius: 10, overflow: 'hidden' },
  remove: { position: 'absolute', top: 0, right: 0 },
});
