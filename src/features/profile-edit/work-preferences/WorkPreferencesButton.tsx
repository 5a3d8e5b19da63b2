import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { useToggleState } from '@/ui/controls/useToggleState';
import { DropdownIcon } from '@/ui/icons/DropdownIcon';
import { InboxActiveIcon } from '@/ui/icons/InboxActiveIcon';
import { PaymentIcon } from '@/ui/icons/PaymentIcon';
import { UnpaidCollabsIcon } from '@/ui/icons/UnpaidCollabsIcon';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { T } from '@/ui/theme/T';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProfileWorkPreferencesModal } from '../ProfileWorkPreferencesModal';

interface WorkPreferencesButtonProps {
  readonly profile: Pick<Profile, 'slug' | 'fullName'>;
  /** Null, as the other one, when nobody knows. */
  readonly paidProjects: boolean | null;
  readonly unpaidCollaborations: boolean | null;
  readonly textSize: number;
  readonly color: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
}

const BOLD = { component: Text, props: { weight: 600 } };

/** What a member is open to, in a line; a press tells more. */
export function WorkPreferencesButton(props: WorkPreferencesButtonProps) {
  const { profile, paidProjects, unpaidCollaborations, textSize, color, containerStyle } = props;
  const { colors } = useTheme();
  const [isOpen, , open, close] = useToggleState(false);

  if (paidProjects === null && unpaidCollaborations === null) {
    return (
      <ProfileLink slug={profile.slug} style={[styles.row, styles.contact, containerStyle]}>
        <InboxActiveIcon color={colors.semiMuted} size={textSize + 2} />
        <Text color={colors.semiMuted} size={textSize} style={styles.words}>
          {t('contactForCollabPreferences')}
        </Text>
      </ProfileLink>
    );
  }

  const isBoth = paidProjects && unpaidCollaborations;
  const onlyOne = paidProjects ? 'openToPaidCollabs' : 'openToUnpaidCollabs';
  const Icon = paidProjects ? PaymentIcon : UnpaidCollabsIcon;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={open}
        style={({ pressed }) => [styles.row, containerStyle, pressed && styles.pressed]}
      >
        <Icon color={color} size={textSize} />
        <Text color={color} numberOfLines={isBoth ? 1 : undefined} size={textSize} style={styles.words}>
          <T components={[BOLD, BOLD]} id={isBoth ? 'openToAllCollabs' : onlyOne} />
        </Text>
        <DropdownIcon color={color} size={textSize * 0.66} />
      </Pressable>
      {isOpen ? <ProfileWorkPreferencesModal onClose={close} profile={profile} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  contact: { alignSelf: 'flex-start' },
  words: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});
