import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import type { RouteRecord } from '@/navigation/routeNames';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ReferralLinkButton } from '../invites/ReferralLinkButton';
import { ContactInviteList } from './ContactInviteList';
import { useFinderStepLayout } from './finderStepLayout';
import { isGoogleLoadError } from './isGoogleLoadError';
import { useConnectError } from './useConnectError';

interface ContactInviteListStepProps {
  /** Who invites. */
  readonly referringProfile: Profile;
  readonly navigating: boolean;
  readonly backFallbackRoute: RouteRecord;
  readonly onContinue: () => void;
}

/** Lets the member invite those whom they know. */
export function ContactInviteListStep(props: ContactInviteListStepProps) {
  const { referringProfile, navigating, backFallbackRoute, onContinue } = props;
  const session = useSession();
  const { isMobile } = useTheme();
  const { layout, contentStyle } = useFinderStepLayout();
  const [inviteCount, setInviteCount] = useState(0);
  const connectError = useConnectError();

  const finish = () => {
    const data = { inviteCount, connectError: connectError.getMessage() };
    void trackEvent(session, { type: 'finishedContactListInvite', data });
    onContinue();
  };

  return (
    <StartStepLayout
      {...layout}
      backFallbackRoute={backFallbackRoute}
      buttons={
        <View style={styles.padded}>
          <ContinueButton
            disabled={inviteCount === 0 || navigating}
            loading={navigating}
            onPress={finish}
            onSkip={finish}
          />
        </View>
      }
      headerRightContent={
        <SlideIn amount={0} delay={100} duration={300} style={{ width: isMobile ? 155 : 240 }}>
          <ReferralLinkButton
            label={t('shareLinkInstead')}
            referringProfile={referringProfile}
            style="underline"
          />
        </SlideIn>
      }
    >
      <View style={[contentStyle, styles.padded, styles.content]}>
        <Text accessibilityRole="header" center lineHeight={1.3} size={24} weight={600}>
          {t('inviteContactsTitle')}
        </Text>
        <ContactInviteList
          onConnectError={(error) => connectError.record(error, finish)}
          onInviteSent={() => setInviteCount((count) => count + 1)}
          referringProfile={referringProfile}
          renderError={({ error }) => (isGoogleLoadError(error) ? <View /> : null)}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ padded: { paddingHorizontal: 15 }, content: { gap: 30 } });
