import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { InAppBrowserWarningBanner } from '@/features/auth/login/InAppBrowserWarningBanner';
import { StepLogo } from '@/features/auth/StepLogo';
import { CleanProfileInfo } from '@/features/people/CleanProfileInfo';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface Answers {
  readonly onContinue: () => void;
  readonly onDecline: () => void;
}

type GreetingProps = Answers & { readonly sender: Profile };

export function ContactInviteInitialStep({ sender, ...answers }: GreetingProps) {
  return (
    <InviteInitialStep {...answers}>
      <Greeting sender={sender} text={t('inviteMessageContact')} />
    </InviteInitialStep>
  );
}

export function ProfileInviteInitialStep({ sender, ...answers }: GreetingProps) {
  return (
    <InviteInitialStep {...answers}>
      <Greeting sender={sender} text={t('inviteMessageProfile')} />
    </InviteInitialStep>
  );
}

export function OrgRepInviteInitialStep({
  organisation: { fullName, logoUuid },
  ...answers
}: Answers & { readonly organisation: Profile }) {
  const { colors } = useTheme();
  return (
    <InviteInitialStep {...answers}>
      <View style={[styles.panel, styles.organisation, { backgroundColor: colors.panel2 }]}>
        {logoUuid ? (
          <OrgLogo maxHeight={60} maxWidth={200} name={fullName} uuid={logoUuid} />
        ) : (
          <Text center color={colors.fg} size={24} weight={700}>
            {fullName}
          </Text>
        )}
        <Text center color={colors.slightlyMuted} lineHeight={1.5} size={16}>
          {`You've been invited to join the team for ${fullName} on Pelgra, a network for the photography industry`}
        </Text>
      </View>
    </InviteInitialStep>
  );
}

function InviteInitialStep({ onContinue, onDecline, children }: Answers & { readonly children: ReactNode }) {
  return (
    <>
      <InAppBrowserWarningBanner />
      <StartStepLayout
        buttons={
          <View style={styles.buttons}>
            <SimpleButton onPress={onContinue} style="primary" textWeight={600}>
              {t('continue')}
            </SimpleButton>
            <UnderlineButton onPress={onDecline}>{t('declineInvite')}</UnderlineButton>
          </View>
        }
        minHeight={0}
        logo={<StepLogo isAlone />}
        slide="initial"
        slideDirection="up"
      >
        {children}
      </StartStepLayout>
    </>
  );
}

/** The words stand in a bubble whose tail points at who says them. */
function Greeting({ sender, text }: { readonly sender: Profile; readonly text: string }) {
  const { colors } = useTheme();
  const ground = { backgroundColor: colors.panel2 };
  return (
    <View style={styles.greeting}>
      <View>
        <View style={[styles.tail, ground]} />
        <View style={[styles.panel, ground]}>
          <Text accessibilityRole="header" color={colors.fg} lineHeight={1.3} size={26} weight={600}>
            {text}
          </Text>
        </View>
      </View>
      <CleanProfileInfo profile={sender} />
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: { gap: 20, paddingHorizontal: 10 },
  panel: { paddingVertical: 25, paddingHorizontal: 25, borderRadius: 20 },
  organisation: { alignItems: 'center', gap: 20 },
  tail: {
    position: 'absolute',
    bottom: -7,
    left: 20,
    width: 18,
    height: 18,
    transform: [{ rotate: '45deg' }],
  },
  buttons: { gap: 5 },
});
