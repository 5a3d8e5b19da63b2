import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isDesktopWidth, isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { getProfileWorksCollectionId, type ProfileWorkType } from '@/domain/works/profileWorkCollection';
import { useWorkCollection } from '@/features/photos/useWorkCollection';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SensitiveContentPolicyBannerProps {
  readonly profileSlug: string;
  readonly selectedTab: ProfileWorkType;
  readonly selectedCategorySlug: string | null;
  readonly paddingLeft: number;
}

/** Tells a visitor that the list is missing works. */
export function SensitiveContentPolicyBanner(props: SensitiveContentPolicyBannerProps) {
  const { profileSlug, selectedTab, selectedCategorySlug, paddingLeft } = props;
  const { colors } = useTheme();
  const isDesktop = isDesktopWidth(useWindowDimensions().width);
  const collectionId = getProfileWorksCollectionId(profileSlug, selectedTab, selectedCategorySlug);
  const { excludedSensitiveWorks, works } = useWorkCollection(collectionId);
  const isHiding = Boolean(excludedSensitiveWorks) || works?.some((work) => work.hasSensitiveContent);
  // The list counts for its last page alone: a next one that is complete must not make the works jump.
  const [hidingId, setHidingId] = useState<string | null>(null);
  if (isHiding && hidingId !== collectionId) setHidingId(collectionId);
  if (hidingId !== collectionId || !isSensitiveContentProhibitedPlatform()) return null;

  return (
    <View
      style={[styles.strip, { minHeight: isDesktop ? 40 : 56, paddingLeft, backgroundColor: colors.panel1 }]}
    >
      <Text color={colors.semiMuted} size={13}>
        Some photos are being hidden due to Google&apos;s sensitive content policy.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { justifyContent: 'center', paddingRight: 15, paddingVertical: 6 },
});
