import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { trackEvent } from '@/core/tracking/tracking';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { ConnectedContactsLoadedContent } from './ConnectedContactsLoadedContent';
import { ContactInviteList } from './ContactInviteList';
import { fetchConnectedProfilesFromContacts } from './contactListApi';
import { FinderHeading } from './FinderHeading';

/** What the member does with what is found. */
export interface FinderReports {
  readonly onFollowed?: (count: number) => void;
  readonly onUnfollowed?: (count: number) => void;
  readonly onInviteSent?: () => void;
  /** Told when some of those found are followed already. */
  readonly onLoaded?: (counts: { readonly profileCount: number; readonly followCount: number }) => void;
}

interface ConnectedContactsContentProps extends FinderReports {
  readonly viewerSession: LoggedInSession;
  /** When the service got the contacts: whoever is new among them may be a member. */
  readonly syncedAt: number | undefined;
}

/** The members among the contacts; when there are none, the contacts themselves, to invite them. */
export function ConnectedContactsContent(props: ConnectedContactsContentProps) {
  const { viewerSession, syncedAt, onFollowed, onUnfollowed, onInviteSent, onLoaded } = props;
  const { slug } = viewerSession.profile;
  const { req, refresh } = useFetcher(fetchConnectedProfilesFromContacts, { forProfileSlug: slug, syncedAt });
  const profileCount = req.data?.length ?? null;
  const followCount = req.data?.filter(({ followed }) => followed).length ?? 0;

  const trackLoaded = useEffectEvent(() => {
    void trackEvent(viewerSession, { type: 'loadedConnectionFinder', data: { profileCount } });
  });
  useEffect(() => {
    if (profileCount !== null) trackLoaded();
  }, [profileCount]);
  const report = useEffectEvent((counts: { profileCount: number; followCount: number }) =>
    onLoaded?.(counts),
  );
  useEffect(() => {
    if (profileCount && followCount) report({ profileCount, followCount });
  }, [profileCount, followCount]);

  return (
    <LoadingContent req={{ ...req, refresh }}>
      {(connectedProfiles) =>
        connectedProfiles.length > 0 ? (
          <ConnectedContactsLoadedContent
            connectedProfiles={connectedProfiles}
            onFollowed={onFollowed}
            onUnfollowed={onUnfollowed}
            viewerSession={viewerSession}
          />
        ) : (
          <View style={styles.column}>
            <FinderHeading
              text={'Invite people you know in the\nindustry to join you'}
              title={'None of your contacts\nare on Pelgra yet'}
            />
            <ContactInviteList onInviteSent={onInviteSent} referringProfile={viewerSession.profile} />
          </View>
        )
      }
    </LoadingContent>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 450, gap: 60, paddingHorizontal: 15 },
});
