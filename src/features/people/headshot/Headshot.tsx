import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { getInitials } from '@/domain/profile/profileNames';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { CachedImage } from '@/platform/images';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { FastImage } from '@/ui/media/FastImage';
import { getHeadshotUrl, getLogoUrl } from '@/ui/media/imageUrls';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** How large a logo stands inside the box of each size. */
const LOGO_SIZES: Readonly<Record<number, number>> = {
  88: 75,
  80: 68,
  60: 50,
  50: 40,
  40: 32,
  30: 26,
  28: 24,
  24: 22,
};

/** What a picture needs of its profile. */
export type PicturedProfile = Pick<
  Profile,
  'slug' | 'fullName' | 'logoUuid' | 'headshotUuid' | 'headshotUrl'
>;

interface HeadshotProps {
  readonly profile: PicturedProfile;
  readonly size?: number;
  readonly bg?: string;
}

/** The square picture of a member or an organisation; without one, the initials. */
export function Headshot({ profile, size = 30, bg }: HeadshotProps) {
  const { colors } = useTheme();

  return (
    <View
      aria-hidden // the name stands beside it: nobody wants to hear it twice
      style={[styles.box, { width: size, height: size, backgroundColor: bg ?? colors.headshotMissingBg }]}
    >
      <HeadshotPicture profile={profile} size={size} />
    </View>
  );
}

function HeadshotPicture({ profile, size }: { readonly profile: PicturedProfile; readonly size: number }) {
  const { fullName, logoUuid, headshotUuid, headshotUrl } = profile;
  if (isPelgraOrgProfile(profile)) return <PelgraBurst height={size * 0.63} width={size * 0.63} />;

  if (logoUuid) {
    const logoSize = LOGO_SIZES[size] ?? size * 0.8;
    return (
      <CachedImage
        accessibilityLabel={fullName}
        resizeMode="contain"
        source={{ uri: getLogoUrl(logoUuid, 500, true) }}
        style={{ width: logoSize, height: logoSize }}
      />
    );
  }

  const url = headshotUuid ? getHeadshotUrl(headshotUuid) : headshotUrl;
  if (url) return <FastImage accessibilityLabel={fullName} height={size} sourceUrl={url} width={size} />;

  return (
    <Text
      allowFontScaling={false}
      center
      color="rgba(255, 255, 255, 0.5)"
      size={size <= 30 ? 12 : 16}
      weight={500}
    >
      {getInitials(fullName)}
    </Text>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
