import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { trackEvent } from '@/core/tracking/tracking';
import type { RouteRecord } from '@/navigation/routeNames';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { ConnectionFinder } from './ConnectionFinder';
import { useFinderStepLayout } from './finderStepLayout';
import { isGoogleLoadError } from './isGoogleLoadError';
import { useConnectError } from './useConnectError';

interface ConnectionFinderStepProps {
  readonly viewerSession: LoggedInSession;
  readonly navigating: boolean;
  readonly backFallbackRoute?: RouteRecord;
  readonly onContinue: () => void;
}

/** Lets the member connect with those whom they know. */
export function ConnectionFinderStep(props: ConnectionFinderStepProps) {
  const { viewerSession, navigating, backFallbackRoute, onContinue } = props;
  const { layout, contentStyle } = useFinderStepLayout();
  const [followCount, setFollowCount] = useState(0);
  const [inviteCount, setInviteCount] = useState(0);
  const [profileCount, setProfileCount] = useState(0);
  const connectError = useConnectError();

  const finish = () => {
    const data = { profileCount, followCount, inviteCount, connectError: connectError.getMessage() };
    void trackEvent(viewerSession, { type: 'finishedConnectionFinder', data });
    onContinue();
  };

  return (
    <StartStepLayout
      {...layout}
      backFallbackRoute={backFallbackRoute}
      buttons={
        <View style={styles.buttons}>
          <ContinueButton
            disabled={followCount + inviteCount === 0 || navigating}
            loading={navigating}
            onPress={finish}
            onSkip={finish}
          />
        </View>
      }
    >
      <View style={contentStyle}>
        <ConnectionFinder
          onConnectError={(error) => connectError.record(error, finish)}
          onFollowed={(count) => setFollowCount((known) => known + count)}
          onInviteSent={() => setInviteCount((count) => count + 1)}
          onLoaded={(found) => {
            setProfileCount(found.profileCount);
            setFollowCount(found.followCount);
          }}
          onUnfollowed={(count) => setFollowCount((known) => known - count)}
          renderError={({ error }) => (isGoogleLoadError(error) ? <View /> : null)}
          viewerSession={viewerSession}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ buttons: { paddingHorizontal: 15 } });
