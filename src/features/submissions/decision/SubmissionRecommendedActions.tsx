import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { SubmittedLevel } from '@/core/vocabulary/enums';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { ChatCard } from '@/features/messaging/chat/ChatCard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getSubmisssionCredits, getVerifiedAndUnverifiedCredits } from '../getSubmisssionCredits';
import { isSubmissionAccepted } from '../isSubmissionAccepted';
import { useSubmissionContext } from '../SubmissionContext';
import type { SubmissionTeamCreditsProps } from '../team/SubmissionTeamCredits';
import { SubmissionTeamUnverifiedCredits } from '../team/SubmissionTeamUnverifiedCredits';
import { AddPhotosAction } from './AddPhotosAction';

/** What the submitter can do next, once the works are with the publisher. */
export function SubmissionRecommendedActions() {
  const { submission, forProfile, teamInvite, refreshInvite } = useSubmissionContext();
  const { workEntries, statusDate } = submission;
  const { aggCredits, allVerified } = getSubmisssionCredits(workEntries, statusDate);
  // Sharing the invite from here must not take the card away under the member's finger, and one that comes in late would
  // push the messages away under their eyes.
  const [isInviteShared] = useState(() => teamInvite && teamInvite.shares.length > 0);
  const isAccepted = isSubmissionAccepted(submission.status);
  const session = useSession();
  const isOwn = isLoggedIn(session) && session.profile.id === forProfile.id;
  const detail = forProfile.detail ?? (isOwn ? session.detail : null);

  if (!allVerified && typeof isInviteShared !== 'boolean') return null;
  if (!allVerified && !isInviteShared) {
    return (
      <ActionCard isAccepted={isAccepted}>
        <VerifyCreditsAction
          aggCredits={aggCredits}
          refreshInvite={refreshInvite}
          submission={submission}
          teamInvite={teamInvite}
        />
      </ActionCard>
    );
  }
  // A profile whose photos nobody has counted yet may well have some.
  if (!detail || hasSomethingToShow(forProfile, detail)) return null;
  return (
    <ActionCard isAccepted={isAccepted}>
      <AddPhotosAction isSubmissionAccepted={isAccepted} submission={submission} />
    </ActionCard>
  );
}

function hasSomethingToShow({ securityLevel }: Profile, detail: ProfileDetail): boolean {
  if (getDefaultOrgForRep(detail)) return true;
  return securityLevel >= SubmittedLevel && (detail.publicWorkCount ?? 0) > 0;
}

function ActionCard({
  isAccepted,
  children,
}: {
  readonly isAccepted: boolean;
  readonly children: ReactNode;
}) {
  const { colors } = useTheme();
  return (
    <ChatCard>
      <View style={[styles.header, { borderColor: colors.divider }]}>
        <Text size={14} weight={500}>
          {t(isAccepted ? 'recommendedAction' : 'improveYourChances')}
        </Text>
      </View>
      {children}
    </ChatCard>
  );
}

export function VerifyCreditsAction({ aggCredits, ...props }: SubmissionTeamCreditsProps) {
  const [{ unverifiedCredits }] = useState(() => getVerifiedAndUnverifiedCredits(aggCredits));
  return (
    <SubmissionTeamUnverifiedCredits
      {...props}
      title={t('submissionVerifyCreditsTitle')}
      unverifiedCredits={unverifiedCredits}
    />
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 15, paddingBottom: 15, borderBottomWidth: 1 },
});
