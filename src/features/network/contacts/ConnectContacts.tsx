import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

import type { Contact } from '../contactList';
import { ConnectContactsButtons } from './ConnectContactsButtons';
import { ContactsRefusedError } from './deviceContacts';
import type { ConnectContactsState } from './useConnectContacts';

/** A view in place of the error panel, an empty one included; without one, the panel shows. */
export type RenderContactsError = (failure: { readonly error: Error }) => ReactNode;

interface ConnectContactsProps {
  readonly state: ConnectContactsState;
  readonly renderError?: RenderContactsError;
  /** Given no contacts until the device's own are connected. */
  readonly children: (connected: {
    readonly contacts: readonly Contact[] | null;
    readonly connectButtons: ReactNode;
  }) => ReactNode;
}

/** What needs the member's contacts, or what keeps it from them. */
export function ConnectContacts({ state, renderError, children }: ConnectContactsProps) {
  const { colors } = useTheme();
  const { allContacts, contactLists, contactListsError, loading } = state;
  const error = contactListsError ?? state.connectError;

  if (error && !allContacts && !loading) {
    return (
      renderError?.({ error }) ?? (
        <View style={styles.center}>
          <NiceError
            buttonLabel={t('retry')}
            colors={colors}
            {...(error instanceof ContactsRefusedError ? getRefusalText() : { error })}
            onButtonPress={() => (state.connectError ? state.connectContacts() : state.refreshContactLists())}
          />
        </View>
      )
    );
  }
  if (!contactLists) {
    return (
      <View style={styles.center}>
        <Spinner2 timeout={500} />
      </View>
    );
  }
  return children({
    contacts: state.readyToShowContacts ? allContacts : null,
    connectButtons: state.canConnect ? <ConnectContactsButtons {...state} /> : null,
  });
}

const getRefusalText = () => ({
  title: t('weNeedPermission'),
  message: t('missingContactsPermission'),
});

const styles = StyleSheet.create({ center: { alignItems: 'center' } });
