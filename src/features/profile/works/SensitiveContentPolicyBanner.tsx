import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isDesktopWidth, isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import {
  getProfileWorksCollectionId,
  type ProfileWorkType,
} from '@/features/feed/sources/profileWorkCollection';
import { useWorkCollection } from '@/features/feed/useWorkCollection';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SensitiveContentPolicyBannerProps {
  readonly profileSlug: string;
  readonly selectedTab: ProfileWorkType;
  readonly selectedCategorySlug: string | null;
}

/** Tells a visitor that the list is missing works. */
export function SensitiveContentPolicyBanner(props: SensitiveContentPolicyBannerProps) {
  const { profileSlug, selectedTab, selectedCategorySlug } = props;
  const { colors } = useTheme();
  const isDesktop = isDesktopWidth(useWindowDimensions().width);
  const { excludedSensitiveWorks, works } = useWorkCollection(
    getProfileWorksCollectionId(profileSlug, selectedTab, selectedCategorySlug),
  );
  const isHiding = Boolean(excludedSensitiveWorks) || works?.some((work) => work.hasSensitiveContent);
  if (!isHiding || !isSensitiveContentProhibitedPlatform()) return null;

  return (
    <View
      style={[
        styles.strip,
        { minHeight: isDesktop ? 40 : 56, backgroundColor: colors.panel1 },
        !isDesktop && styles.beyondMargins,
      ]}
    >
      <Text color={colors.semiMuted} size={13}>
        Some photos are being hidden due to Google&apos;s sensitive content policy.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { justifyContent: 'center', paddingHorizontal: 15, paddingVertical: 6 },
  beyondMargins: { marginHorizontal: -15 },
});
