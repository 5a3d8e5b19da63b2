import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { NiceError } from '@/ui/loading/NiceError';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { ShareTeamInviteModal } from './ShareTeamInviteModal';
import type { UnverifiedCreditsListProps } from './UnverifiedCreditsList';

interface SendTeamInviteButtonProps extends UnverifiedCreditsListProps {
  readonly height: number;
  readonly textSize?: number;
  /** Whose invitation the link counts as. */
  readonly submitter: Profile;
  readonly teamInvite: TeamInvite;
  readonly refreshInvite: () => void;
  readonly onShared?: () => void;
}

/** Asks the team to verify its credits. It stands out until that was done lately. */
export function SendTeamInviteButton(props: SendTeamInviteButtonProps) {
  const { height, textSize, submitter, lastShare, lastShareStale, refreshInvite, teamInvite, ...invited } =
    props;
  const { colors } = useTheme();
  const [isSharing, setIsSharing] = useState(false);
  const isUrgent = !lastShare || lastShareStale;

  if (teamInvite === null) {
    return (
      <NiceError
        buttonLabel={t('retry')}
        colors={colors}
        onButtonPress={refreshInvite}
        title={t('somethingWentWrong')}
      />
    );
  }
  return (
    <>
      <SimpleButton
        bg={isUrgent ? colors.invertedBg : undefined}
        color={isUrgent ? colors.invertedFg : undefined}
        disabled={!teamInvite}
        height={height}
        loading={!teamInvite}
        onPress={() => setIsSharing(true)}
        style={isUrgent ? 'filled' : 'outline'}
        textSize={textSize}
      >
        {t(lastShare ? 'sendReminder' : 'verifyCredits')}
      </SimpleButton>
      {isSharing && teamInvite ? (
        <LightTheme>
          <ShareTeamInviteModal
            {...invited}
            inviteType="verifyCredits"
            lastShare={lastShare}
            lastShareStale={lastShareStale}
            noteText={t('submissionTeamInviteNote')}
            onClose={() => setIsSharing(false)}
            referringProfile={submitter}
            refreshInviteShares={refreshInvite}
            teamInvite={teamInvite}
          />
        </LightTheme>
      ) : null}
    </>
  );
}
