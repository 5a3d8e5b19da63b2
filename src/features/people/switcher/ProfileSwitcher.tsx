import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';

import { sortManagedReps } from '@/core/session/managedProfiles';
import type { ManagedRep, Profile } from '@/domain/profile/profile';
import type { RouteRecord } from '@/navigation/routeNames';
import { dismissKeyboard } from '@/platform/keyboard';
import { type Frame, inWindow } from '@/platform/measure';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProfileSwitcherModal } from './ProfileSwitcherModal';

/** The height that the pill needs. */
export const PROFILE_SWITCHER_HEIGHT = 30;

export interface ProfileSwitcherChoice {
  /** Drawn over the profile's entry in the list, such as a count. */
  readonly renderProfileOverlay?: (profile: Profile) => ReactNode;
  /** Where a choice leads. */
  readonly getRoute?: (profile: Profile) => RouteRecord | null | undefined;
  /** Called before that; it can keep the member on the page by preventing the event's default. */
  readonly onPress?: (profile: Profile, event: GestureResponderEvent) => void;
}

interface ProfileSwitcherProps extends ProfileSwitcherChoice {
  /** The member's own. */
  readonly sessionProfile: Profile;
  /** Without them the pill only names the profile. */
  readonly managedReps?: readonly ManagedRep[] | null;
  /** Whom the member acts for now. */
  readonly selectedProfile: Profile;
}

/** Names the profile that the member acts for, and changes to another one. */
export function ProfileSwitcher(props: ProfileSwitcherProps) {
  const { sessionProfile, managedReps, selectedProfile, ...choice } = props;
  const { theme, colors } = useTheme();
  const pillRef = useRef<View>(null);
  const [layout, setLayout] = useState<Frame | null>(null);
  const options = managedReps ? getOptions(sessionProfile, managedReps) : [];

  const open = async () => {
    dismissKeyboard();
    setLayout(await inWindow(pillRef));
  };

  return (
    <>
      <Pressable
        accessibilityLabel={managedReps ? selectedProfile.fullName : undefined}
        accessibilityRole={managedReps ? 'button' : undefined}
        accessible={Boolean(managedReps)} // else a name: the link around it says it
        aria-expanded={managedReps ? layout !== null : undefined}
        disabled={!managedReps}
        hitSlop={10}
        onPress={() => void open()}
        ref={pillRef}
        style={({ pressed }) => [
          styles.pill,
          { backgroundColor: theme === 'light' ? colors.panel1 : colors.panel2 },
          pressed && styles.pressed,
        ]}
      >
        <Text color={colors.fg} numberOfLines={1} size={12} style={styles.name} weight={600}>
          {selectedProfile.fullName}
        </Text>
        {options.length > 1 ? (
          <View style={styles.chevron}>
            <ChevronDownIcon color={colors.fg} size={10} />
          </View>
        ) : null}
      </Pressable>
      {layout ? (
        <ProfileSwitcherModal {...choice} layout={layout} onClose={() => setLayout(null)} options={options} />
      ) : null}
    </>
  );
}

/** The member first, unless they stand among the profiles that they manage. */
function getOptions(sessionProfile: Profile, managedReps: readonly ManagedRep[]): readonly Profile[] {
  const managed = sortManagedReps(managedReps).map(({ managedProfile }) => managedProfile);
  return managed.some(({ id }) => id === sessionProfile.id) ? managed : [sessionProfile, ...managed];
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: 200,
    minHeight: PROFILE_SWITCHER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 14,
    borderRadius: PROFILE_SWITCHER_HEIGHT / 2,
  },
  pressed: { opacity: 0.7 },
  name: { flexShrink: 1 },
  chevron: { top: 1 },
});
