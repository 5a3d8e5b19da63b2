import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { Profile } from '@/domain/profile/profile';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Contact } from '../contactList';
import type { Invite } from '../invite';
import { getContactNote, getMemberProfile } from './contactRow';
import { useContactInvite } from './useContactInvite';

export const CONTACT_ROW_HEIGHT = 58;

interface ContactInviteListItemProps {
  readonly contact: Contact;
  readonly referringProfile: Profile;
  readonly regionCode: string | null;
  /** The token alone for one that went out a moment ago. */
  readonly pastInvite: Invite | string | null;
  readonly onInviteSent: (contact: Contact, token: string) => void;
  /** Draws a line over the row. */
  readonly isDivided: boolean;
}

/** One person of the contact book, and the way to invite them. */
export const ContactInviteListItem = memo(function ContactInviteListItem(props: ContactInviteListItemProps) {
  const { contact, regionCode, pastInvite } = props;
  const { colors, isMobile } = useTheme();
  const phoneNumber = (isMobile && contact.phoneNumbers[0]) || null;
  const invite = useContactInvite({ ...props, phoneNumber });
  const isMember = getMemberProfile(contact) !== null;
  const isSent = typeof pastInvite === 'string';
  const name = contact.collaborator?.profile.fullName ?? contact.name;
  const note = useAsTimePasses(() => getContactNote({ contact, pastInvite, phoneNumber, regionCode }));
  const action = pastInvite ? t('inviteAgain') : t('invite');

  return (
    <Pressable
      accessibilityLabel={isMember ? `${name}, ${note}` : `${isSent ? t('sent') : action}: ${name}, ${note}`}
      accessibilityRole="button"
      disabled={isMember}
      onPress={() => void invite()}
      style={({ pressed }) => [
        styles.row,
        props.isDivided && [styles.divided, { borderColor: colors.divider }],
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.person}>
        <Text numberOfLines={1} size={16} weight={500}>
          {name}
        </Text>
        <Text color={colors.mutedText} numberOfLines={1} size={13}>
          {note}
        </Text>
      </View>
      {isSent ? (
        <View style={[styles.action, styles.sent]}>
          <CheckThinIcon color={colors.successText2} size={16} />
          <Text color={colors.successText2} size={14} weight={600}>
            {t('sent')}
          </Text>
        </View>
      ) : isMember ? null : (
        // The whole row takes the press: a button here would only cost time, and there are thousands of rows.
        <View style={[styles.action, styles.button, { borderColor: colors.outlineButtonBorder }]}>
          <Text size={14} weight={600}>
            {action}
          </Text>
        </View>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: CONTACT_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 15 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth },
  pressed: { opacity: 0.7 },
  person: { flex: 1, gap: 2 },
  action: { width: 120 },
  button: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 18,
  },
  sent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
