import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { ConnectContacts } from '@/features/network/contacts/ConnectContacts';
import { useConnectContacts } from '@/features/network/contacts/useConnectContacts';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const SOURCES = { google_web: 'Google', apple: 'Apple', android: 'Android', outlook_web: 'Outlook' } as const;

interface ContactManagerModalProps {
  readonly session: LoggedInSession;
  readonly onClose: () => void;
}

/** The address books that a member handed over, and the way to take them back. */
export function ContactManagerModal({ session, onClose }: ContactManagerModalProps) {
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  return (
    <ContentModal
      footer={
        <View style={[styles.footer, { paddingBottom: bottom + 10 }]}>
          <SimpleButton onPress={onClose} style="outline">
            {t('done')}
          </SimpleButton>
        </View>
      }
      header={
        <Text accessibilityRole="header" center color={colors.fg} size={14} style={styles.title} weight={500}>
          {t('manageContacts')}
        </Text>
      }
      onClose={onClose}
    >
      <View style={styles.content}>
        <ContactManager session={session} />
      </View>
    </ContentModal>
  );
}

function ContactManager({ session }: { readonly session: LoggedInSession }) {
  const state = useConnectContacts({ viewerSession: session });
  const { colors, theme } = useTheme();
  const { contactLists, disconnectContacts } = state;

  const remove = (id: number) =>
    void showConfirmDialog({
      confirmLabel: t('deleteContacts'),
      confirmColor: colors.destructiveFg,
      message: t('deleteContactsConfirmMessage'),
      onConfirm: () => disconnectContacts(id),
      theme,
    });

  return (
    <ConnectContacts state={state}>
      {({ connectButtons }) =>
        contactLists?.length ? (
          contactLists.map(({ id, contactListSource, contacts }, index) => (
            <View
              key={id}
              style={[styles.row, { borderTopWidth: index === 0 ? 0 : 1, borderTopColor: colors.divider }]}
            >
              <View style={styles.texts}>
                <Text color={colors.fg} size={18} weight={600}>
                  {SOURCES[contactListSource]}
                </Text>
                <Text color={colors.semiMuted} size={16}>{`${contacts.length} contacts`}</Text>
              </View>
              <View style={styles.button}>
                <SimpleButton height={36} onPress={() => remove(id)} style="outline">
                  {t('delete')}
                </SimpleButton>
              </View>
            </View>
          ))
        ) : (
          <View style={styles.none}>
            <Text center color={colors.semiMuted}>
              {t('noContactsConnected')}
            </Text>
            {connectButtons}
          </View>
        )
      }
    </ConnectContacts>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 8 },
  content: { width: '100%', maxWidth: 450, alignSelf: 'center', padding: 20 },
  footer: { width: '100%', maxWidth: 450, alignSelf: 'center', paddingTop: 10, paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  texts: { flex: 1, gap: 2 },
  button: { width: 130 },
  none: { gap: 20, paddingVertical: 20 },
});
