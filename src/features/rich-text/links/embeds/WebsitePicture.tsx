import { StyleSheet, View } from 'react-native';

import { getProfileWorksCollectionId } from '@/features/feed/sources/profileWorkCollection';
import { useWorkCollectionFetcher } from '@/features/feed/useWorkCollectionFetcher';
import { Headshot } from '@/features/profile/headshot/Headshot';
import type { Profile } from '@/features/profile/profile';
import { HeroCard } from '@/ui/media/HeroCard';
import { lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { LightTheme } from '@/ui/theme/themes';

const TILES = [0, 1, 2, 3, 4, 5];
const LINKS = [0, 1, 2, 3];

/** How a member's website looks in a window, and its links on a phone in front of it. */
export function WebsitePicture({ profile }: { readonly profile: Profile }) {
  const { works } = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(profile.slug),
    excludeSensitiveContent: true,
  });

  return (
    <LightTheme>
      <View style={styles.box}>
        <View style={[styles.frame, styles.window]}>
          <Text center color={lightColors.fg} numberOfLines={1} size={12} weight={600}>
            {profile.fullName}
          </Text>
          <View style={styles.tiles}>
            {TILES.map((index) => (
              <View key={index} style={styles.tile}>
                <HeroCard
                  aspectRatio={1}
                  bg={lightColors.panel1}
                  borderRadius={2}
                  shadeOpacity={0}
                  size="verySmall"
                  work={works?.[index]}
                />
              </View>
            ))}
          </View>
        </View>
        <View style={[styles.frame, styles.phone]}>
          <View style={styles.headshot}>
            <Headshot profile={profile} size={30} />
          </View>
          {LINKS.map((index) => (
            <View key={index} style={styles.link} />
          ))}
        </View>
      </View>
    </LightTheme>
  );
}

const styles = StyleSheet.create({
  box: { height: 220 },
  frame: {
    position: 'absolute',
    backgroundColor: lightColors.bg,
    boxShadow: '0 4px 10px rgba(0, 0, 0, 0.1)',
    overflow: 'hidden',
  },
  window: { top: 0, left: 0, width: 262, height: 199, gap: 8, padding: 10, borderRadius: 4 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 6 },
  tile: { width: 76 },
  phone: {
    right: 0,
    bottom: 10,
    width: 87,
    height: 160,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 14,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: lightColors.panel1,
  },
  headshot: { borderRadius: 15, overflow: 'hidden' },
  link: { width: 60, height: 14, borderRadius: 7, backgroundColor: lightColors.panel2 },
});
