import { StyleSheet } from 'react-native';

import type { Work } from '@/features/work/work';
import { FastImage } from '@/ui/media/FastImage';
import { getWorkImageInfo } from '@/ui/media/imageUrls';

const SIZE = 50;

/** A work beside the news of it. */
export function WorkSquareThumbnail({ work }: { readonly work: Work }) {
  const { url } = getWorkImageInfo(work, { size: 'verySmall' });
  return <FastImage height={SIZE} sourceUrl={url} style={styles.picture} width={SIZE} />;
}

const styles = StyleSheet.create({ picture: { borderRadius: 6 } });
