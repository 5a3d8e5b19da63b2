import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Invite } from '@/features/network/invite';
import { ShareTeamInvite } from '@/features/network/invites/ShareTeamInvite';
import { getProfileDupeListRoute, getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { TextLink } from '@/ui/navigation/Link';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { T } from '@/ui/theme/T';
import { Text } from '@/ui/theme/Text';
import { LightTheme, useTheme } from '@/ui/theme/themes';

/** The invite is for a profile that is the member's own second one. */
export function DuplicateProfileNotice() {
  const router = useRouter();
  return (
    <Notice onContinue={() => router.navigate(getProfileDupeListRoute({}))}>
      <StartStepHeading
        subtitle={t('youMightHaveDuplicateProfileDescription')}
        title={t('youMightHaveDuplicateProfile')}
      />
    </Notice>
  );
}

interface OwnInviteNoticeProps {
  readonly invite: Invite;
  readonly viewer: Profile;
  readonly onContinue: () => void;
}

/** The member opened the link that they were to send on. */
export function OwnInviteNotice({ invite, viewer, onContinue }: OwnInviteNoticeProps) {
  const isTeam = Boolean(invite.submission) || invite.recipients.length > 1;
  return (
    <Notice onContinue={onContinue}>
      <StartStepHeading
        subtitle="This link is meant for them"
        title={`Send this invite to your ${isTeam ? 'team' : 'collaborator'}`}
      />
      <LightTheme>
        <Card>
          <ShareTeamInvite referringProfile={viewer} teamInvite={invite} />
        </Card>
      </LightTheme>
    </Notice>
  );
}

interface WrongInviteNoticeProps {
  readonly sender: Profile;
  /** Until they are through, a new member can't open anybody's profile. */
  readonly isSignup: boolean;
  readonly onContinue: () => void;
}

/** The invite is for somebody else. */
export function WrongInviteNotice({ sender, isSignup, onContinue }: WrongInviteNoticeProps) {
  const { colors } = useTheme();
  const name = isSignup
    ? { component: Text, props: { inline: true, weight: 600 } }
    : {
        component: TextLink,
        props: { ...getProfileRoute(sender.slug), color: colors.fg, textDecoration: 'underline' },
      };
  return (
    <Notice onContinue={onContinue}>
      <StartStepHeading title={t('youFollowedBadInviteLink')} />
      <Text center color={colors.semiMuted} lineHeight={1.5} size={16}>
        <T
          components={[name]}
          id="youFollowedBadInviteLinkDescription"
          values={{ senderName: sender.fullName }}
        />
      </Text>
    </Notice>
  );
}

function Notice({ onContinue, children }: { readonly onContinue: () => void; readonly children: ReactNode }) {
  return (
    <StartStepLayout>
      <View style={styles.notice}>
        {children}
        <SimpleButton onPress={onContinue} style="outline">
          {t('continue')}
        </SimpleButton>
      </View>
    </StartStepLayout>
  );
}

function Card({ children }: { readonly children: ReactNode }) {
  const { colors } = useTheme();
  return <View style={[styles.card, { backgroundColor: colors.bg }]}>{children}</View>;
}

const styles = StyleSheet.create({
  notice: { gap: 30 },
  card: { overflow: 'hidden', borderRadius: 15 },
});
