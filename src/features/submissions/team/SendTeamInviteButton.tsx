import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { Invite, InviteShare } from '@/features/network/invite';
import type { Profile } from '@/features/profile/profile';
import type { AggregatedCredit } from '@/features/work/workCredits';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { ShareTeamInviteModal } from './ShareTeamInviteModal';

interface SendTeamInviteButtonProps {
  readonly height: number;
  readonly textSize?: number;
  /** Whose invitation the link counts as. */
  readonly submitter: Profile;
  readonly unverifiedCredits: readonly AggregatedCredit[];
  readonly teamInvite: Invite;
  readonly lastShare: InviteShare | null;
  readonly lastShareStale: boolean;
  readonly refreshInvite: () => void;
  readonly onShared?: () => void;
}

/** Asks the team to verify its credits. It stands out until that was done lately. */
export function SendTeamInviteButton(props: SendTeamInviteButtonProps) {
  const { height, textSize, submitter, lastShare, lastShareStale, refreshInvite, ...invited } = props;
  const { colors } = useTheme();
  const [isSharing, setIsSharing] = useState(false);
  const isUrgent = !lastShare || lastShareStale;

  return (
    <>
      <SimpleButton
        bg={isUrgent ? colors.invertedBg : undefined}
        color={isUrgent ? colors.invertedFg : undefined}
        height={height}
        onPress={() => setIsSharing(true)}
        style={isUrgent ? 'filled' : 'outline'}
        textSize={textSize}
      >
        {t(lastShare ? 'sendReminder' : 'verifyCredits')}
      </SimpleButton>
      {isSharing ? (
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
          />
        </LightTheme>
      ) : null}
    </>
  );
}
