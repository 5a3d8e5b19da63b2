import { StyleSheet, View } from 'react-native';

import { PostPhotosButton } from '@/features/people/PostPhotosButton';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useTextScale } from '@/ui/theme/useTextScale';

const MARGIN = 15;

/** The button for new photos, over the lower right corner of the page. */
export function PostPhotosPlace({ profileSlug }: { readonly profileSlug: string }) {
  const { bottomNavHeight, insets } = useNavDimensions();
  const width = 150 * useTextScale();
  return (
    <View style={[styles.place, { bottom: (bottomNavHeight || insets.bottom) + MARGIN, width }]}>
      <PostPhotosButton categorySlug={null} forProfileSlug={profileSlug} height={44} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', right: MARGIN } });
