import { StyleSheet, View } from 'react-native';

import type { Work } from '@/domain/works/work';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { FastImage } from '@/ui/media/FastImage';
import { getWorkImageInfo } from '@/ui/media/imageUrls';
import { useTheme } from '@/ui/theme/themes';

const SIZE = 50;

/** A work beside the news of it; one that the member has yet to uncover only shows that it is there. */
export function WorkSquareThumbnail({ work }: { readonly work: Work }) {
  const { slug: key, hasSensitiveContent } = work;
  const { isSensitive, showSensitive, alwaysShowSensitive } = useSensitiveContentState({
    key,
    hasSensitiveContent,
  });
  const { colors } = useTheme();

  if (isSensitive && !showSensitive && !alwaysShowSensitive) {
    return (
      <View style={[styles.picture, styles.cover, { backgroundColor: colors.panel3 }]}>
        <SensitiveContentIcon color={colors.semiMuted} size={18} />
      </View>
    );
  }
  const { url } = getWorkImageInfo(work, { size: 'verySmall' });
  return <FastImage height={SIZE} sourceUrl={url} style={styles.picture} width={SIZE} />;
}

const styles = StyleSheet.create({
  picture: { borderRadius: 6 },
  cover: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
