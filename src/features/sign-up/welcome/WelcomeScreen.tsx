import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';
import { useTempAddBusinessData } from '@/domain/profile/useTempAddBusinessData';
import { getActingOrg } from '@/features/auth/onboarding/getNextOnboardingRoute';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { useHandleNextOnboardingStep } from '@/features/auth/onboarding/useHandleNextOnboardingStep';
import { useMemberSession } from '@/member/login/useMemberSession';
import { useRefocused } from '@/navigation/focus';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Confetti } from '@/ui/media/Confetti';
import { imageAssets } from '@/ui/media/imageAssets';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { ScreenTheme } from '@/ui/theme/themes';

import { BusinessWelcomeContent } from './BusinessWelcomeContent';
import { WelcomeText } from './WelcomeText';

/** The end of the way into the app. */
export function WelcomeScreen() {
  const params = useRouteParams();
  const target = readText(params.target);
  const source = readText(params.source) ?? 'unknown';
  useTrackPageView({ title: t('welcome'), contentGroup: 'account', eventType: 'viewedWelcome' });
  const session = useMemberSession({ source, target });

  if (!session) return null;
  return (
    <ScreenTheme navType="onboarding" type="dark">
      <MemberWelcome session={session} />
    </ScreenTheme>
  );
}

/** Greets a person, or an organisation in the person of its founder, and ends the way into the app. */
function MemberWelcome({ session }: { readonly session: LoggedInSession }) {
  const { profile, detail } = session;
  const { source, target, orgSlug } = parseOnboardingParams(useRouteParams());
  const handleNextStep = useHandleNextOnboardingStep();
  const [isLeaving, setIsLeaving] = useState(false);
  useRefocused(() => setIsLeaving(false));
  const org = getActingOrg(session, orgSlug);
  const businessDraft = useTempAddBusinessData();

  async function goOn() {
    setIsLeaving(true);
    // The organisation is done: the next visit to the wizard starts another one.
    if (org) await businessDraft.clearData(null).catch(reportError);
    const params = { source: source || 'unknown', target, method: '', orgSlug };
    void handleNextStep({ ...params, currentStep: 'welcome', updatedProfile: profile });
  }
  const buttons = <ContinueButton disabled={isLeaving} loading={isLeaving} onPress={() => void goOn()} />;
  if (org) return <BusinessWelcomeContent buttons={buttons} org={org} viewerSession={session} />;

  return (
    <StartStepLayout
      bgContent={
        <View style={styles.confetti}>
          <Confetti delay={300} source={imageAssets.confetti2Json.source} />
        </View>
      }
      buttons={buttons}
      minHeight={0}
    >
      <DefaultWelcomeContent profile={profile} publicWorkCount={detail.publicWorkCount} />
    </StartStepLayout>
  );
}

interface DefaultWelcomeContentProps {
  readonly profile: Pick<Profile, 'fullName' | 'securityLevel'>;
  readonly publicWorkCount?: number;
}

/** Greets a person, and says what their profile may do so far. */
export function DefaultWelcomeContent({ profile, publicWorkCount }: DefaultWelcomeContentProps) {
  const stateKey = profile.securityLevel === ApprovedLevel ? 'welcomeApproved' : 'welcomeInReview';
  return (
    <WelcomeText
      body={t(publicWorkCount ? stateKey : 'welcomeAddPhotos')}
      title={t('welcomeName', { name: getFirstName(profile.fullName) })}
    />
  );
}

const styles = StyleSheet.create({ confetti: { height: 450, pointerEvents: 'none' } });
