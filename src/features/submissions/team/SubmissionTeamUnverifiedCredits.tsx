import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { getInviteLastShare, isTeamInviteLastShareStale } from '@/features/network/inviteRules';
import { TeamInviteLastShare } from '@/features/network/invites/TeamInviteLastShare';
import { VERIFY_CREDITS_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SendTeamInviteButton } from './SendTeamInviteButton';
import { UnverifiedCreditsList } from './UnverifiedCreditsList';

interface SubmissionTeamUnverifiedCreditsProps {
  /** In place of how many they are. */
  readonly title?: string;
  readonly submission: Submission;
  readonly unverifiedCredits: readonly AggregatedCredit[];
  readonly teamInvite: TeamInvite;
  readonly refreshInvite: () => void;
}

/** Those who were credited but never joined, and the way to ask them. */
export function SubmissionTeamUnverifiedCredits(props: SubmissionTeamUnverifiedCreditsProps) {
  const { title, submission, unverifiedCredits, teamInvite, refreshInvite } = props;
  const { colors } = useTheme();
  const lastShare = teamInvite ? getInviteLastShare(teamInvite) : null;
  const lastShareStale = useAsTimePasses(() => lastShare !== null && isTeamInviteLastShareStale(lastShare));
  const invited = { unverifiedCredits, lastShare, lastShareStale };

  return (
    <View>
      <View style={styles.title}>
        <Text size={16} style={styles.titleText} weight={600}>
          {title ?? t('unverifiedCreditsCount', { count: unverifiedCredits.length })}
        </Text>
        <HelpDocIcon articleId={VERIFY_CREDITS_ID} color={colors.semiMuted} size={16} />
      </View>
      <Text size={14} style={styles.explanation}>
        {t('verifyCreditsText')}
      </Text>
      <UnverifiedCreditsList {...invited} />
      <TeamInviteLastShare {...invited} justShared={false} />
      <SendTeamInviteButton
        {...invited}
        height={32}
        refreshInvite={refreshInvite}
        submitter={submission.submitter}
        teamInvite={teamInvite}
        textSize={14}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleText: { flexShrink: 1 },
  explanation: { marginTop: 5, marginBottom: 15 },
});
