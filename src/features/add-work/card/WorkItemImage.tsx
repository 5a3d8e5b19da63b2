import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UploadProgress } from '@/core/api/sendUpload';
import { t } from '@/core/texts/translations';
import { CachedImage } from '@/platform/images';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { SubjectContext } from '@/ui/controls/subject';
import { AccentGradient } from '@/ui/theme/gradients';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import type { WorkItemPicture } from './workItemView';

interface WorkItemImageProps extends WorkItemPicture {
  readonly loading: boolean;
  readonly progress: UploadProgress | null;
}

/** A photo of a work set. The phone's own copy shows until the stored one has loaded. */
export function WorkItemImage(props: WorkItemImageProps) {
  const { previewUrl, storedUrl, width, height, loading, progress } = props;
  const { colors } = useTheme();
  const name = use(SubjectContext) || t('photo');
  const [loadedUrl, setLoadedUrl] = useState<string | null>(null);
  const isStoredShown = storedUrl !== null && (previewUrl === null || loadedUrl === storedUrl);

  return (
    <View style={[styles.frame, { aspectRatio: width / height, backgroundColor: colors.panel1 }]}>
      {previewUrl && !isStoredShown ? (
        <CachedImage accessibilityLabel={name} source={{ uri: previewUrl }} style={styles.layer} />
      ) : null}
      {storedUrl ? (
        <CachedImage
          accessibilityLabel={isStoredShown ? name : undefined}
          onLoad={() => setLoadedUrl(storedUrl)}
          source={{ uri: storedUrl }}
          style={[styles.layer, !isStoredShown && styles.unseen]}
        />
      ) : null}
      {loading ? (
        <View style={styles.veil}>
          <Spinner2 color={darkColors.fg} />
        </View>
      ) : null}
      {progress ? <UploadBar {...progress} /> : null}
    </View>
  );
}

function UploadBar({ loaded, total }: UploadProgress) {
  const percent = total ? Math.round((100 * loaded) / total) : 0;
  return (
    <View
      accessibilityLabel={t('uploadedPercent', { percent })}
      accessibilityRole="progressbar"
      style={styles.bar}
    >
      <AccentGradient style={{ height: '100%', width: `${percent}%` }} type="muted" />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', borderRadius: 6, overflow: 'hidden' },
  layer: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  unseen: { opacity: 0 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: getTransparentColor(darkColors.bg, 108),
    pointerEvents: 'none',
  },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 4,
    backgroundColor: getTransparentColor(darkColors.bg, 128),
  },
});
