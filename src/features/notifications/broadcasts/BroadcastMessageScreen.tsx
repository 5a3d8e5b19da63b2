import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { InvariantError, isGoneError } from '@/core/errors';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { fetchBroadcastMessage } from '@/member/news/broadcastApi';
import type { BroadcastMessage } from '@/member/news/broadcastMessage';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { readNumber } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { LightTheme, ScreenTheme } from '@/ui/theme/themes';

import { BroadcastChatBubbleContent } from './BroadcastChatBubbleContent';
import { dismissBroadcast } from './dismissBroadcast';
import { getProfilePrompt } from './profilePrompts';
import { useBroadcastTracking } from './useBroadcastTracking';

interface Wanted {
  readonly id: number;
  readonly session: LoggedInSession;
}

const load = (apiClient: ApiClient, { id, session }: Wanted) => fetchBroadcastMessage(apiClient, session, id);

/** One message of the staff, on a page of its own. */
export function BroadcastMessageScreen() {
  const id = readNumber(useRouteParams().id);
  if (!id) throw new InvariantError('Missing broadcast id');
  const session = useLoggedInSession();
  const { req, refresh } = useFetcher(load, { id, session });
  useSilenceInAppNotifications();
  useTrackPageView(
    {
      title: t('messageFromPelgra'),
      contentGroup: 'marketing',
      eventType: 'viewedBroadcastScreen',
      data: { broadcastMessageId: id },
    },
    [id],
  );

  const { data: broadcast } = req;
  // A question is no longer asked once it is answered: its page stays all the same.
  const isKept = broadcast !== null && !isGoneError(req.error);
  useEffect(() => {
    if (broadcast) void dismissBroadcast(broadcast).catch(() => undefined); // it only counts as unseen for longer
  }, [broadcast]);

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav />
        <WindowScrollView keyboardShouldPersistTaps="handled" scrollToFocusedInput showKeyboardSpacer>
          <TopNavSpacer />
          <LoadingContent onRetry={refresh} req={{ ...req, error: isKept ? null : req.error }}>
            {(loaded) => (
              <LightTheme>
                <View style={styles.column}>
                  <BroadcastMessageCard broadcast={loaded} viewerSession={session} />
                </View>
              </LightTheme>
            )}
          </LoadingContent>
          <BottomNavSpacer />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

interface BroadcastMessageCardProps {
  readonly broadcast: BroadcastMessage;
  readonly viewerSession: LoggedInSession;
}

function BroadcastMessageCard({ broadcast, viewerSession }: BroadcastMessageCardProps) {
  const tracking = useBroadcastTracking(broadcast, 'standalone');
  const router = useRouter();
  const { width } = useWindowDimensions();
  const Prompt = getProfilePrompt(broadcast)?.Standalone;
  const leave = () => {
    if (!router.isFocused()) return; // the answer has led on to another screen
    if (router.isBackInApp()) router.back();
    else router.navigate({ routeName: 'root' });
  };
  if (Prompt) return <Prompt onClose={leave} viewerSession={viewerSession} />;
  return (
    <BroadcastChatBubbleContent
      {...tracking}
      broadcast={broadcast}
      initialExpanded
      isDesktop={isDesktopWidth(width)}
      viewerSession={viewerSession}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  column: { alignItems: 'center', paddingHorizontal: 15 },
});
