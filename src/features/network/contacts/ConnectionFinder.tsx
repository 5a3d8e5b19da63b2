import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { useRefocused } from '@/navigation/focus';

import { CommunityPicture } from './CommunityPicture';
import { ConnectContacts, type RenderContactsError } from './ConnectContacts';
import { ConnectedContactsContent, type FinderReports } from './ConnectedContactsContent';
import { FinderHeading } from './FinderHeading';
import { useConnectContacts } from './useConnectContacts';

interface ConnectionFinderProps extends FinderReports {
  readonly viewerSession: LoggedInSession;
  readonly renderError?: RenderContactsError;
  readonly onConnectError?: (error: Error) => void;
}

/** Finds the people that the member knows: here already, or to be invited. */
export function ConnectionFinder(props: ConnectionFinderProps) {
  const { viewerSession, renderError, onConnectError, ...reports } = props;
  const state = useConnectContacts({ viewerSession, onConnectError });
  // The member may have connected them at the next step.
  useRefocused(() => {
    if (!state.readyToShowContacts) void state.refreshContactLists();
  });
  return (
    <ConnectContacts renderError={renderError} state={state}>
      {({ contacts, connectButtons }) =>
        contacts ? (
          <ConnectedContactsContent
            {...reports}
            syncedAt={state.syncedContactList?.dateLastSynced}
            viewerSession={viewerSession}
          />
        ) : (
          <View style={styles.column}>
            <CommunityPicture />
            <FinderHeading
              text={t('connectingContactsIsFastest')}
              title={'Find people you know\non Pelgra'}
            />
            {connectButtons}
          </View>
        )
      }
    </ConnectContacts>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 450, gap: 30, paddingHorizontal: 15 },
});
