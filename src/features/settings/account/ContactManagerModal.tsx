import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { ConnectContacts } from '@/features/network/contacts/ConnectContacts';
import { useConnectContacts } from '@/features/network/contacts/useConnectContacts';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const SOURCES = { google_web: 'Google', apple: 'Apple', android: 'Android', outlook_web: 'Outlook' } as const;

interface ContactManagerModalProps {
  readonly session: LoggedInSession;
  readonly onClose: () => void;
}

/** The address books that a member handed over, and the way to take them back. */
export function ContactManagerModal({ session, onClose }: ContactManagerModalProps) {
  const sheetRef = useRef<ContentModalHandle>(null);
  return (
    <ContentModal
      footer={<SheetFooter onDone={() => sheetRef.current?.dismiss()} />}
      header={
        <SheetTitle size={14} weight={500}>
          {t('manageContacts')}
        </SheetTitle>
      }
      onClose={onClose}
      ref={sheetRef}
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
  const [failure, setFailure] = useState<Error | null>(null);

  const remove = (id: number) =>
    void showConfirmDialog({
      confirmLabel: t('deleteContacts'),
      confirmColor: colors.destructiveFg,
      message: t('deleteContactsConfirmMessage'),
      onConfirm: async () => setFailure(await disconnectContacts(id)),
      theme,
    });

  if (failure) {
    return <NiceError buttonLabel={t('dismiss')} error={failure} onButtonPress={() => setFailure(null)} />;
  }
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
                <Text size={18} weight={600}>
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
  content: { width: '100%', maxWidth: 450, alignSelf: 'center', padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  texts: { flex: 1, gap: 2 },
  button: { width: 130 },
  none: { gap: 20, paddingVertical: 20 },
});
