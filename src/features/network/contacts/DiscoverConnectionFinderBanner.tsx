import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { useRouter } from '@/navigation/router';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { usePersistentlyHideableContentState } from '@/ui/controls/usePersistentlyHideableContentState';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';
import { useTheme } from '@/ui/theme/themes';

import { ConnectContactsButtons } from './ConnectContactsButtons';
import { ContactsRefusedError } from './deviceContacts';
import { FinderHeading } from './FinderHeading';
import { useConnectContacts } from './useConnectContacts';

const HEIGHT = 236;

interface DiscoverConnectionFinderBannerProps {
  /** Told whether there is anything to show, once that is known, and when the member hides it. */
  readonly onLoaded: (isShown: boolean) => void;
}

/** Offers to look for people that the member knows. It keeps its room until its owner takes it away. */
export function DiscoverConnectionFinderBanner({ onLoaded }: DiscoverConnectionFinderBannerProps) {
  const session = useLoggedInSession();
  const router = useRouter();
  const { colors } = useTheme();
  const { isVisible, viewRef } = useScrollViewObservedItem({
    id: 'connection-finder',
    threshold: 0.5,
    initialIsVisible: true,
  });
  const [isWanted, hide] = usePersistentlyHideableContentState({ id: 'discoverConnectionFinder11' });
  const [isShown, setIsShown] = useState<boolean | null>(null);
  const state = useConnectContacts({
    viewerSession: session,
    omitContacts: true,
    onConnectError(error) {
      // Who refused has heard already what the contacts are for.
      if (!isShown || error instanceof ContactsRefusedError) return;
      void showAlertDialog({ title: t('somethingWentWrong'), message: t('unableToConnectContacts') });
    },
    onConnectComplete({ showPrompt }) {
      if (showPrompt && isShown !== null) router.navigate({ routeName: 'connection-finder' });
    },
  });

  if (isShown === null && !state.loading && isWanted !== null) {
    const hasFailed = state.connectError !== null || (state.contactListsError !== null && !state.allContacts);
    setIsShown(isWanted && !hasFailed && !state.readyToShowContacts);
  }
  const report = useEffectEvent(onLoaded);
  useEffect(() => {
    if (isShown !== null) report(isShown);
  }, [isShown]);

  const postpone = () => {
    hide();
    setIsShown(false);
    void trackEvent(session, { type: 'hideDiscoverConnectionFinderBanner', data: {} });
  };

  return (
    <View collapsable={false} ref={viewRef} style={styles.slot}>
      {isShown && isVisible ? (
        <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
          <View style={styles.column}>
            <FinderHeading size={18} text={t('connectingContactsIsFastest')} title={t('findPeopleYouKnow')} />
            <View style={styles.buttons}>
              <ConnectContactsButtons {...state} />
              <UnderlineButton onPress={postpone} textSize={14}>
                {t('maybeLater')}
              </UnderlineButton>
            </View>
          </View>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { minHeight: HEIGHT },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 20 },
  column: { width: '100%', maxWidth: 450, gap: 20, paddingHorizontal: 15 },
  buttons: { gap: 8 },
});
