import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import { getInviteLastShare, isTeamInviteLastShareStale } from '@/features/network/inviteRules';
import { TeamInviteLastShare } from '@/features/network/invites/TeamInviteLastShare';
import { SendTeamInviteButton } from '@/features/submissions/team/SendTeamInviteButton';
import { UnverifiedCreditsList } from '@/features/submissions/team/UnverifiedCreditsList';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { VERIFY_CREDITS_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FramedSubmitSection } from '../editor/FramedSubmitSection';
import { getNonPosterCredits, getUnverifiedAggCredits } from '../submissionValidation';

interface SubmitVerifyCreditsSectionProps {
  readonly submission: Pick<Submission, 'submitter'>;
  readonly teamInvite: TeamInvite;
  /** The member says that there is nobody else to credit. */
  readonly teamCreditsOptOut: boolean;
  readonly refreshInvite: () => void;
  readonly onChangeTeamCreditsOptOut: (isOptedOut: boolean) => void;
}

/** Whether those who made the works have confirmed it, and the link that asks them to. */
export function SubmitVerifyCreditsSection(props: SubmitVerifyCreditsSectionProps) {
  const { submission, teamInvite, teamCreditsOptOut, refreshInvite, onChangeTeamCreditsOptOut } = props;
  const { submitter } = submission;
  const { workItems } = useEditableWorkSetContext();
  const { colors, isMobile } = useTheme();
  const unverifiedCredits = getUnverifiedAggCredits(workItems);
  const hasTeam = getNonPosterCredits(workItems, submitter.id).length > 0;

  return (
    <FramedSubmitSection>
      <View style={styles.title}>
        <Text accessibilityRole="header" size={20} style={styles.titleText} weight={600}>
          {`4. ${t('submissionVerifyCreditsTitle')}`}
        </Text>
        {unverifiedCredits.length > 0 ? (
          <HelpDocIcon
            articleId={VERIFY_CREDITS_ID}
            color={colors.mutedText}
            label={isMobile ? undefined : t('howItWorks')}
            labelPosition="left"
            size={16}
          />
        ) : null}
      </View>
      {unverifiedCredits.length > 0 ? (
        <UnverifiedTeam
          refreshInvite={refreshInvite}
          submitter={submitter}
          teamInvite={teamInvite}
          unverifiedCredits={unverifiedCredits}
        />
      ) : hasTeam ? (
        <Text color={colors.mutedText} size={16}>
          {t('allCreditsVerified')}
        </Text>
      ) : (
        <NoTeam isOptedOut={teamCreditsOptOut} onChange={onChangeTeamCreditsOptOut} />
      )}
      <View style={{ height: isMobile ? 40 : 30 }} />
    </FramedSubmitSection>
  );
}

interface UnverifiedTeamProps {
  readonly submitter: Profile;
  readonly unverifiedCredits: readonly AggregatedCredit[];
  readonly teamInvite: TeamInvite;
  readonly refreshInvite: () => void;
}

function UnverifiedTeam({ submitter, unverifiedCredits, teamInvite, refreshInvite }: UnverifiedTeamProps) {
  const { isMobile } = useTheme();
  const [justShared, setJustShared] = useState(false);
  const lastShare = teamInvite ? getInviteLastShare(teamInvite) : null;
  const lastShareStale = useAsTimePasses(() => lastShare !== null && isTeamInviteLastShareStale(lastShare));
  const invited = { unverifiedCredits, lastShare, lastShareStale };
  const count = unverifiedCredits.length;

  return (
    <>
      <Text lineHeight={1.4} size={16} style={styles.text}>
        {t(lastShare ? 'submissionCreditsPendingVerification' : 'submissionCreditsUnverified', { count })}
      </Text>
      <UnverifiedCreditsList {...invited} />
      <TeamInviteLastShare {...invited} justShared={justShared} />
      <View style={!isMobile && styles.button}>
        <SendTeamInviteButton
          {...invited}
          height={40}
          onShared={() => setJustShared(true)}
          refreshInvite={refreshInvite}
          submitter={submitter}
          teamInvite={teamInvite}
        />
      </View>
    </>
  );
}

interface NoTeamProps {
  readonly isOptedOut: boolean;
  readonly onChange: (isOptedOut: boolean) => void;
}

function NoTeam({ isOptedOut, onChange }: NoTeamProps) {
  const { colors } = useTheme();
  const color = isOptedOut ? colors.mutedText : colors.inlineAlertTextFg;
  return (
    <>
      <View style={[styles.notice, { borderColor: color }]}>
        <ErrorFilledIcon color={color} size={20} />
        <Text color={color} size={16} style={styles.noticeText}>
          {t('noTeamCreditsAdded')}
        </Text>
      </View>
      <CheckboxWithLabel checked={isOptedOut} onChange={onChange} textLineHeight={1.4} textSize={16}>
        {t('submissionNoCreditsDisclaimer')}
      </CheckboxWithLabel>
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 15 },
  titleText: { flex: 1 },
  text: { marginBottom: 15 },
  button: { maxWidth: 300 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderWidth: 1,
    borderRadius: 10,
    padding: 15,
    marginBottom: 15,
  },
  noticeText: { flex: 1 },
});
