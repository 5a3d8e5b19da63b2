import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { CommunityFigures } from '@/domain/profile/CommunityFigures';
import { RaisedFistIcon } from '@/ui/icons/RaisedFistIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { MissionHeading } from './MissionHeading';

/** How many we are, and who pays for it. */
export function CommunityBand() {
  const { colors } = useTheme();
  const isWide = isDesktopWidth(useWindowDimensions().width);
  return (
    <>
      <View style={[styles.band, { backgroundColor: colors.panel1 }]}>
        <MissionHeading>We’re just getting started</MissionHeading>
        <Text center color={colors.semiMuted} lineHeight={1.5} size={16} style={styles.text}>
          One day the whole photography community will find each other in one place. Here is how far we have
          come.
        </Text>
        <View style={styles.figures}>
          <CommunityFigures labelSize={14} size={isWide ? 28 : 20} />
        </View>
      </View>
      <View style={styles.funded}>
        <RaisedFistIcon color="gradient" size={60} />
        <View>
          <MissionHeading sizes={[44, 26]}>100% community funded.</MissionHeading>
          <MissionHeading sizes={[44, 26]}>100% independent.</MissionHeading>
        </View>
        <Text center color={colors.semiMuted} lineHeight={1.5} size={16}>
          Backed by thousands of artists like you
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', gap: 20, paddingVertical: 70, paddingHorizontal: 20 },
  text: { maxWidth: 440 },
  figures: { width: '100%', maxWidth: 480, marginTop: 20 },
  funded: { alignItems: 'center', gap: 20, paddingTop: 80, paddingBottom: 60, paddingHorizontal: 20 },
});
