import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { Headshot } from '@/features/people/headshot/Headshot';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { AccentGradient } from '@/ui/theme/gradients';
import { useTheme } from '@/ui/theme/themes';

export const MASTHEAD_HEADSHOT_SIZE = 80;

interface MastheadHeadshotProps {
  readonly profile: Profile;
  /** Only an owner has something to edit. */
  readonly onEdit?: () => void;
}

/** The picture at the head of a profile; without one, its owner is asked to add it. */
export function MastheadHeadshot({ profile, onEdit }: MastheadHeadshotProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityLabel={onEdit && t(profile.headshotUuid ? 'changeProfilePhoto' : 'addProfilePhoto')}
      accessibilityRole={onEdit && 'button'}
      accessible={Boolean(onEdit)}
      disabled={!onEdit}
      focusable={Boolean(onEdit)}
      onPress={onEdit}
    >
      <View style={[styles.circle, { backgroundColor: colors.panel2 }]}>
        {profile.headshotUuid ? (
          <Headshot profile={profile} size={MASTHEAD_HEADSHOT_SIZE} />
        ) : (
          <View style={styles.faded}>
            <ProfileIcon color={colors.fg} size={40} />
          </View>
        )}
      </View>
      {onEdit && !profile.headshotUuid ? (
        <AccentGradient style={styles.plus} type="dramatic">
          <PlusThinIcon color={colors.defaultButtonFg} size={14} />
        </AccentGradient>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: MASTHEAD_HEADSHOT_SIZE,
    height: MASTHEAD_HEADSHOT_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MASTHEAD_HEADSHOT_SIZE / 2,
    overflow: 'hidden',
  },
  faded: { opacity: 0.7 },
  plus: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
});
