import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { Headshot } from '@/features/people/headshot/Headshot';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { darkColors } from '@/ui/theme/palette';

interface ProfileHeadshotNavIconProps {
  /** 24 or 28. */
  readonly size: number;
  readonly active?: boolean;
}

/** The member's own picture as the icon of a tab. The tab bar is dark under every theme. */
export function ProfileHeadshotNavIcon({ size, active }: ProfileHeadshotNavIconProps) {
  if (size !== 24 && size !== 28) throw new InvariantError('Headshot size must be 24 or 28');
  const session = useSession();
  const disc = { width: size, height: size, borderRadius: size };

  if (!isLoggedIn(session) || !session.profile.headshotUuid) {
    const backgroundColor = active ? darkColors.panel3 : darkColors.panel2;
    return (
      <View style={[styles.ring, { backgroundColor }]}>
        <View style={[styles.placeholder, disc, { backgroundColor }]}>
          <ProfileIcon color={active ? darkColors.fg : darkColors.semiMuted} size={size * 0.66} />
        </View>
      </View>
    );
  }

  return (
    <View style={[styles.ring, { backgroundColor: active ? darkColors.semiMuted : darkColors.panel4 }]}>
      <View style={[styles.picture, disc]}>
        <Headshot profile={session.profile} size={size} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { marginVertical: -2, padding: 2, borderRadius: 100, overflow: 'hidden' },
  placeholder: { alignItems: 'center', justifyContent: 'center' },
  picture: { overflow: 'hidden' },
});
