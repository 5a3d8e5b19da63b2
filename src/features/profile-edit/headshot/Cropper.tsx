import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { t } from '@/core/texts/translations';
import { CropGestures } from '@/platform/CropGestures';
import { CachedImage } from '@/platform/images';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import type { ImageSize } from '@/ui/media/imageSizes';
import { darkColors } from '@/ui/theme/palette';

import { CropFrame } from './CropFrame';
import { computeCropArea, type CropBox, cropImage, type CropSetting, getCropSetting } from './cropping';
import { useCropMotion } from './useCropMotion';

/** The picture is loaded larger than it shows at first, so that it stays sharp while it is enlarged. */
const DETAIL = 2;

export interface CropperProps {
  readonly imageSrc: string;
  readonly originalWidth: number;
  readonly originalHeight: number;
  /** The frame's size where there is room for it, else its proportions. */
  readonly minWidth: number;
  readonly minHeight: number;
  readonly cropShape?: 'circle' | 'rect';
  readonly maskColor?: string;
  readonly cropAreaBorderColor?: string;
  readonly borderWidth?: number;
  /** How much of the picture shows outside the frame. */
  readonly opacity?: number;
  /** The box is on its way: nothing moves any more. */
  readonly loading?: boolean;
  readonly onCrop: (box: CropBox) => void;
  readonly onCancel: () => void;
}

/** Lets a member choose the part of a picture that counts: one finger moves the picture, two enlarge it. */
export function Cropper(props: CropperProps) {
  const { imageSrc, originalWidth, originalHeight, minWidth, minHeight, loading = false } = props;
  const { cropShape = 'circle', opacity = 0.7, maskColor = darkColors.bg } = props;
  const { cropAreaBorderColor = darkColors.fg, borderWidth = 2, onCrop, onCancel } = props;
  const { top } = useAppInsets();
  const [view, setView] = useState<ImageSize | null>(null);
  const [setting, setSetting] = useState<CropSetting | null>(null);
  const { scale, x, y, handlers, askPosition, centre } = useCropMotion(setting);

  const place = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!layout.width || !layout.height) return; // the window is still opening
    const wanted = { width: minWidth, height: minHeight };
    const frame = computeCropArea(layout, wanted);
    const image = { width: originalWidth, height: originalHeight };
    // How far the picture can be enlarged stays as it was when the phone is turned.
    const next = setting ? { ...setting, frame } : getCropSetting(frame, image, wanted);
    centre(setting ? undefined : next.minScale);
    setView({ width: layout.width, height: layout.height });
    setSetting(next);
  };

  const detail = setting ? setting.minScale * DETAIL : 1;
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));
  const enlarged = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() / detail }] }));

  return (
    <View style={styles.cropper}>
      <CropGestures {...handlers} enabled={!loading}>
        <View collapsable={false} onLayout={place} style={styles.area}>
          {view && setting ? (
            <>
              <Animated.View style={[styles.area, styles.filling, moved]}>
                <Animated.View style={enlarged}>
                  <CachedImage
                    resizeMode="contain"
                    source={{ uri: imageSrc }}
                    style={{ width: setting.frame.width * detail, height: setting.frame.height * detail }}
                  />
                </Animated.View>
              </Animated.View>
              <CropFrame
                borderColor={cropAreaBorderColor}
                borderWidth={borderWidth}
                color={maskColor}
                frame={setting.frame}
                isRound={cropShape === 'circle'}
                loading={loading}
                opacity={opacity}
                view={view}
              />
            </>
          ) : (
            <Spinner2 />
          )}
        </View>
      </CropGestures>
      <View style={[styles.buttons, { top: top ? top + 5 : 20 }]}>
        <View style={styles.button}>
          <SimpleButton onPress={onCancel} style="outline">
            {t('cancel')}
          </SimpleButton>
        </View>
        <View style={styles.button}>
          <SimpleButton
            disabled={loading || !setting}
            loading={loading}
            onPress={() => setting && askPosition((position) => onCrop(cropImage(setting, position)))}
            style="primary"
          >
            {t('crop')}
          </SimpleButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cropper: { flex: 1, overflow: 'hidden' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  filling: StyleSheet.absoluteFill,
  buttons: {
    position: 'absolute',
    zIndex: 3,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 10,
    width: '100%',
    maxWidth: 500,
    paddingHorizontal: 20,
  },
  button: { flex: 1 },
});
