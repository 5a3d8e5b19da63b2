import { StyleSheet, View } from 'react-native';

import { useSessionRef } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { getFirstName } from '@/domain/profile/profileNames';
import type { Invite } from '@/features/network/invite';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface DeclineInviteModalProps {
  readonly invite: Invite;
  readonly inviteRecipientProfileId: number | null;
  readonly senderFirstName: string;
  readonly onConfirm: () => void;
  readonly onClose: () => void;
}

/** Says what it means for a submission when a credit on it stays unverified. */
export function DeclineInviteModal(props: DeclineInviteModalProps) {
  const { invite, inviteRecipientProfileId, senderFirstName, onConfirm, onClose } = props;
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const sessionRef = useSessionRef();
  const recipient = invite.recipients.find(({ profile }) => profile.id === inviteRecipientProfileId);
  const greeting = recipient ? `${getFirstName(recipient.profile.fullName)},\n\n` : '';

  function confirm(dismiss: () => void) {
    void trackEvent(sessionRef.current, { type: 'confirmedDeclineInvite' });
    onConfirm();
    dismiss();
  }

  return (
    <ContentModal desktopWebMaxWidth="400px" onClose={onClose} topSnapPoint={400}>
      {(dismiss) => (
        <View style={[styles.content, { paddingBottom: bottom + 20 }]}>
          <Text lineHeight={1.4} size={16}>
            {`${greeting}We'll let ${senderFirstName} know you didn't want to verify at this time.`}
          </Text>
          <View style={styles.warning}>
            <ErrorFilledIcon color={colors.inlineAlertTextFg} size={20} />
            <Text color={colors.inlineAlertTextFg} lineHeight={1.4} size={14} style={styles.warningText}>
              {`Note that publishers prefer verified credits, which means ${senderFirstName}'s submission may not get accepted.`}
            </Text>
          </View>
          <View style={styles.buttons}>
            <SimpleButton onPress={dismiss} style="filled">
              {t('goBackToVerify')}
            </SimpleButton>
            <SimpleButton onPress={() => confirm(dismiss)} style="outline">
              {t('confirmDecline')}
            </SimpleButton>
          </View>
        </View>
      )}
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center', width: '100%', maxWidth: 400, gap: 20, padding: 20 },
  warning: { flexDirection: 'row', gap: 8 },
  warningText: { flexShrink: 1 },
  buttons: { gap: 10 },
});
