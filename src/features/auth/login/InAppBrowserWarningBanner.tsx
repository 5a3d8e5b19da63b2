import { StyleSheet, View } from 'react-native';

import { isAndroidWeb, isFacebookWeb, isInstagramWeb } from '@/core/settings/thisPlatform';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** The browsers within other apps let nobody sign in with Google. */
export function InAppBrowserWarningBanner() {
  const { colors } = useTheme();
  if (!isInstagramWeb() && !isFacebookWeb()) return null;

  const browser = isAndroidWeb() ? 'Chrome' : 'Safari';
  return (
    <View style={[styles.banner, { backgroundColor: colors.accent }]}>
      <InfoCircleOutlineIcon color={colors.fg} size={30} />
      <Text size={15} style={styles.text} weight={500}>
        {`Open this link in ${browser} for the best experience`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 60, paddingHorizontal: 15 },
  text: { flexShrink: 1 },
});
