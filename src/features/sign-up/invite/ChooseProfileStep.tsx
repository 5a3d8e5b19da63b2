import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import type { Submission } from '@/domain/submissions/submission';
import { AboutPelgraModal } from '@/features/auth/AboutPelgraModal';
import { StepLogo } from '@/features/auth/StepLogo';
import type { Invite } from '@/features/network/invite';
import { getUnclaimedInviteRecipients } from '@/features/network/inviteRules';
import { CleanProfileInfo } from '@/features/people/CleanProfileInfo';
import { ChoiceButton } from '@/ui/controls/ChoiceButton';
import { IconButton } from '@/ui/controls/IconButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { HelpCircleOutlineIcon } from '@/ui/icons/HelpCircleOutlineIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { LightTheme, useTheme } from '@/ui/theme/themes';

interface ChooseProfileStepProps {
  readonly invite: Invite;
  /** Where the flow begins here, the visitor reads first what their name is needed for. */
  readonly submission?: Submission | null;
  readonly onChoose: (profile: Profile) => void;
  readonly onDecline: () => void;
}

/** Asks which of the invited people the visitor is. */
export function ChooseProfileStep(props: ChooseProfileStepProps) {
  const { invite, submission, onChoose, onDecline } = props;
  const [isAboutOpen, setIsAboutOpen] = useState(false);
  const unclaimed = getUnclaimedInviteRecipients(invite.recipients);
  const verified = invite.recipients.filter(({ profile }) => profile.securityLevel !== UnclaimedLevel);

  return (
    <StartStepLayout
      headerRightContent={
        <IconButton
          box={50}
          icon={HelpCircleOutlineIcon}
          label={t('aboutPelgra')}
          onPress={() => setIsAboutOpen(true)}
        />
      }
      logo={submission ? <StepLogo /> : null}
      slide="chooseProfile"
    >
      <View style={styles.content}>
        {submission?.submitter ? (
          <SubmissionHeading submission={submission} />
        ) : (
          <StartStepHeading title={t('selectYourCredit')} />
        )}
        <View style={styles.group}>
          {verified.length > 0 && !submission ? <Label>{t('unverified')}</Label> : null}
          {unclaimed.map(({ profile }) => (
            <Pressable
              accessibilityLabel={profile.fullName}
              accessibilityRole="button"
              key={profile.id}
              onPress={() => onChoose(profile)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <ProfileChoice profile={profile} />
            </Pressable>
          ))}
        </View>
        {verified.length > 0 ? (
          <View style={styles.group}>
            <Label>{t('alreadyVerified')}</Label>
            {verified.map(({ profile }) =>
              profile.profileType === 'organization' ? (
                <CleanProfileInfo key={profile.id} profile={profile} />
              ) : (
                <Pressable
                  accessibilityLabel={profile.fullName}
                  accessibilityRole="button"
                  hitSlop={6}
                  key={profile.id}
                  onPress={() => onChoose(profile)}
                  style={({ pressed }) => pressed && styles.pressed}
                >
                  <CleanProfileInfo profile={profile} />
                </Pressable>
              ),
            )}
          </View>
        ) : null}
        <UnderlineButton icon={BlockIcon} onPress={onDecline}>
          {t('myNameIsNotHere')}
        </UnderlineButton>
      </View>
      {isAboutOpen ? <AboutPelgraModal onClose={() => setIsAboutOpen(false)} /> : null}
    </StartStepLayout>
  );
}

function SubmissionHeading({ submission: { submitter, category } }: { readonly submission: Submission }) {
  const { colors } = useTheme();
  return (
    <Text accessibilityRole="header" center color={colors.fg} lineHeight={1.4} size={18} weight={400}>
      <Text inline weight={700}>
        {submitter.fullName}
      </Text>
      {' wants you to verify your credit on work submitted to '}
      <Text inline weight={700}>
        {category.owner.fullName}
      </Text>
    </Text>
  );
}

function Label({ children }: { readonly children: string }) {
  const { colors } = useTheme();
  return (
    <Text color={colors.semiMuted} size={14} weight={500}>
      {children}
    </Text>
  );
}

/** A name for the visitor to recognise as their own. */
export function ProfileChoice({ profile }: { readonly profile: Profile }) {
  return (
    <LightTheme>
      <ChoiceButton icon={<PersonIcon />} label={getCleanName(profile.fullName)} />
    </LightTheme>
  );
}

function PersonIcon() {
  return <ProfileIcon color={useTheme().colors.semiMuted} size={22} />;
}

const styles = StyleSheet.create({
  content: { gap: 30 },
  group: { gap: 12 },
  pressed: { opacity: 0.75 },
});
