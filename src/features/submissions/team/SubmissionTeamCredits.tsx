import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { ProfileCardInfo } from '@/features/people/cards/ProfileCardInfo';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getVerifiedAndUnverifiedCredits } from '../getSubmisssionCredits';
import { SubmissionTeamUnverifiedCredits } from './SubmissionTeamUnverifiedCredits';

export interface SubmissionTeamCreditsProps {
  readonly submission: Submission;
  readonly aggCredits: readonly AggregatedCredit[];
  readonly teamInvite: TeamInvite;
  readonly refreshInvite: () => void;
}

/** Who made the works of a submission, and who of them is still to confirm it. */
export function SubmissionTeamCredits(props: SubmissionTeamCreditsProps) {
  const { submission, aggCredits, teamInvite, refreshInvite } = props;
  const { colors } = useTheme();
  const { verifiedCredits, unverifiedCredits } = getVerifiedAndUnverifiedCredits(aggCredits);
  if (aggCredits.length === 0) return <Text color={colors.mutedText}>{t('none')}</Text>;

  return (
    <View style={styles.credits}>
      {verifiedCredits.map(({ creditedProfile, specialtyNames }) => (
        <ProfileLink hitSlop={2} key={creditedProfile.id} slug={creditedProfile.slug}>
          <ProfileCardInfo
            headshotSize={40}
            profile={creditedProfile}
            specialtyName={specialtyNames.join(', ')}
          />
        </ProfileLink>
      ))}
      {unverifiedCredits.length > 0 ? (
        <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
          <SubmissionTeamUnverifiedCredits
            refreshInvite={refreshInvite}
            submission={submission}
            teamInvite={teamInvite}
            unverifiedCredits={unverifiedCredits}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  credits: { gap: 15 },
  panel: { padding: 15, borderRadius: 10 },
});
