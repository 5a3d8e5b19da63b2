import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { getProfileWorksCollectionId, type ProfileWorkType } from '@/domain/works/profileWorkCollection';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useIsHidingWorks } from './useIsHidingWorks';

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
  const isHiding = useIsHidingWorks(
    getProfileWorksCollectionId(profileSlug, selectedTab, selectedCategorySlug),
  );
  if (!isHiding) return null;

  return (
    <View
      style={[styles.strip, { minHeight: isDesktop ? 40 : 56, paddingLeft, backgroundColor: colors.panel1 }]}
    >
      <Text color={colors.semiMuted} size={13}>
        {t('somePhotosAreBeingHiddenDue')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { justifyContent: 'center', paddingRight: 15, paddingVertical: 6 },
});
