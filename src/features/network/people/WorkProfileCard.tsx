import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { SmallProfileInfo } from '@/features/people/cards/SmallProfileInfo';
import { getWidthRatio } from '@/features/photos/rows/workRowLayout';
import { Gradient } from '@/platform/Gradient';
import { HeroCard } from '@/ui/media/HeroCard';
import { useTheme } from '@/ui/theme/themes';

interface WorkProfileCardProps {
  readonly profile: Profile;
  readonly work: Work | null;
  /** Without it, the card is as wide as the work asks for. */
  readonly workWidth?: number;
  readonly workHeight: number;
  readonly borderRadius?: number;
}

/** A work with the profile that it stands for. Whoever draws it makes it pressable. */
export function WorkProfileCard({
  profile,
  work,
  workWidth,
  workHeight,
  borderRadius,
}: WorkProfileCardProps) {
  const { colors } = useTheme();
  const width = workWidth ?? (work ? getWidthRatio(work) * workHeight : null);
  if (width === null) throw new InvariantError('Could not determine width for work');

  const isClipped = borderRadius !== undefined;
  return (
    <View
      style={[
        styles.card,
        isClipped && styles.clipped,
        { width, height: workHeight, borderRadius, backgroundColor: colors.imageBg },
      ]}
    >
      {work ? (
        <HeroCard
          aspectRatio={width / workHeight}
          bg={profile.blockStatus ? colors.panel1 : colors.bg}
          borderRadius={0}
          shadeOpacity={0}
          size="verySmall"
          work={profile.blockStatus ? null : work}
        />
      ) : null}
      <WorkOverlayWithProfile borderRadius={borderRadius} profile={profile} />
    </View>
  );
}

interface WorkOverlayWithProfileProps {
  readonly profile: Profile;
  readonly borderRadius?: number;
}

/** A profile over the lower edge of a picture. */
export function WorkOverlayWithProfile({ profile, borderRadius }: WorkOverlayWithProfileProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.overlay}>
      <Gradient
        colors={['#00000000', '#000000cc']}
        style={[
          StyleSheet.absoluteFill,
          { borderBottomLeftRadius: borderRadius, borderBottomRightRadius: borderRadius },
        ]}
      />
      <View style={styles.profile}>
        <SmallProfileInfo colors={colors} profile={profile} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { pointerEvents: 'none' },
  clipped: { overflow: 'hidden' },
  overlay: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 100, pointerEvents: 'none' },
  profile: {
    position: 'absolute',
    right: 5,
    bottom: 10,
    left: 6,
    minHeight: 50,
    justifyContent: 'flex-end',
  },
});
