import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useTheme } from '@/ui/theme/themes';

import {
  ProfileDetailMissingPhotosContent,
  type MissingPhotosContentProps,
} from './ProfileDetailMissingPhotosContent';

/** The page of an owner who has nothing to show yet. */
export function ProfileDetailMissingPhotos(props: Omit<MissingPhotosContentProps, 'title' | 'subtitle'>) {
  const { colors } = useTheme();
  const { height } = useWindowDimensions();
  const { insets, topNavHeight, subnavHeight, bottomNavHeight } = useNavDimensions();
  useSilenceInAppNotifications();

  return (
    <View
      style={[
        styles.page,
        {
          minHeight: height,
          paddingTop: insets.top + topNavHeight + subnavHeight,
          paddingBottom: Math.max(insets.bottom, bottomNavHeight) + 30,
          backgroundColor: colors.bg,
        },
      ]}
    >
      <ProfileDetailMissingPhotosContent {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
});
