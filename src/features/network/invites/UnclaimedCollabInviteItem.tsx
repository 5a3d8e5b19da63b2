import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { InertView } from '@/platform/InertView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { Text } from '@/ui/theme/Text';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import type { Invite } from '../invite';
import { getInviteTime } from '../inviteRules';
import { SendProfileInviteModal } from '../SendProfileInviteModal';

interface UnclaimedCollabInviteItemProps {
  readonly credit: AggregatedCredit;
  /** The token alone for one that went out a moment ago. */
  readonly pastInvite: Invite | string | null;
  readonly sender: Profile;
  readonly onInviteSent: (profile: Profile, token: string) => void;
}

/** Somebody of the team who has no account yet. */
export const UnclaimedCollabInviteItem = memo(function UnclaimedCollabInviteItem(
  props: UnclaimedCollabInviteItemProps,
) {
  const { credit, pastInvite, sender, onInviteSent } = props;
  const { creditedProfile, specialtyNames } = credit;
  const { colors } = useTheme();
  const [isInviting, setIsInviting] = useState(false);
  const name = getCleanName(creditedProfile.fullName);
  const isSent = typeof pastInvite === 'string';
  const note = useAsTimePasses(() =>
    pastInvite ? `Invited ${getInviteTime(pastInvite)}` : specialtyNames.join(', '),
  );
  const action = pastInvite ? t('inviteAgain') : t('invite');

  return (
    <>
      <Pressable
        accessibilityLabel={`${action}: ${name}, ${note}`}
        accessibilityRole="button"
        onPress={() => setIsInviting(true)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <View style={styles.person}>
          <Text numberOfLines={1} size={16} weight={600}>
            {name}
          </Text>
          <Text color={colors.semiMuted} numberOfLines={1} size={14}>
            {note}
          </Text>
        </View>
        {isSent ? (
          <CheckThickIcon color={colors.successText2} size={24} />
        ) : (
          <InertView inert style={pastInvite ? styles.wideAction : styles.action}>
            <SimpleButton height={34} style={pastInvite ? 'outline' : 'primary'} textSize={14}>
              {action}
            </SimpleButton>
          </InertView>
        )}
      </Pressable>
      {isInviting ? (
        <LightTheme>
          <SendProfileInviteModal
            invite={pastInvite}
            onClose={(token) => {
              setIsInviting(false);
              if (token) onInviteSent(creditedProfile, token);
            }}
            profile={creditedProfile}
            sender={sender}
          />
        </LightTheme>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 10 },
  pressed: { opacity: 0.7 },
  person: { flex: 1, gap: 3 },
  action: { width: 80 },
  wideAction: { width: 115 },
});
