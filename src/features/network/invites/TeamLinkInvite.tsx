import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { getCleanName } from '@/domain/profile/profileNames';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import type { Invite } from '../invite';
import { fetchInvite } from '../inviteApi';
import { getInviteLastShare, isTeamInviteLastShareStale } from '../inviteRules';
import { ShareTeamInviteSimpleModal } from './ShareTeamInviteSimpleModal';
import { TeamInviteLastShare } from './TeamInviteLastShare';

const DELAY_AFTER_SHARE = 700;

interface TeamLinkInviteProps {
  readonly unclaimedCredits: readonly AggregatedCredit[];
  readonly teamInvite: Invite;
  readonly shareCount: number;
  readonly isFramed: boolean;
  readonly onOpen: () => void;
  readonly onShared: () => void;
  readonly onContinue: () => void;
}

/** Invites a team with one link for all of them. */
export function TeamLinkInvite(props: TeamLinkInviteProps) {
  const { unclaimedCredits, shareCount, isFramed, onOpen, onShared, onContinue } = props;
  const [teamInvite, refreshInviteShares] = useTeamInviteShares(props.teamInvite);
  const [isSharing, setIsSharing] = useState(false);
  const lastShare = getInviteLastShare(teamInvite);
  const justShared = shareCount > 0;

  const share = () => {
    onOpen();
    setIsSharing(true);
  };

  return (
    <View style={styles.content}>
      <TeamBox credits={unclaimedCredits} isFramed={isFramed} />
      {lastShare ? (
        <SlideIn amount={0} delay={justShared ? DELAY_AFTER_SHARE : 0} key={String(justShared)}>
          <TeamInviteLastShare
            justShared={justShared}
            lastShare={lastShare}
            lastShareStale={isTeamInviteLastShareStale(lastShare)}
            textAlign="center"
            unverifiedCredits={unclaimedCredits}
          />
        </SlideIn>
      ) : null}
      {justShared ? (
        <SlideIn delay={DELAY_AFTER_SHARE}>
          <SimpleButton onPress={onContinue} style="outline">
            {t('continue')}
          </SimpleButton>
        </SlideIn>
      ) : (
        <View style={styles.buttons}>
          <SimpleButton onPress={share} style="primary">
            {lastShare ? 'Share Link Again' : 'Share Invite Link'}
          </SimpleButton>
          <UnderlineButton onPress={onContinue}>{t(lastShare ? 'notNow' : 'maybeLater')}</UnderlineButton>
        </View>
      )}
      {isSharing ? (
        <LightTheme>
          <ShareTeamInviteSimpleModal
            onClose={() => setIsSharing(false)}
            onShared={onShared}
            refreshInviteShares={refreshInviteShares}
            teamInvite={teamInvite}
            unverifiedCredits={unclaimedCredits}
          />
        </LightTheme>
      ) : null}
    </View>
  );
}

interface TeamBoxProps {
  readonly credits: readonly AggregatedCredit[];
  readonly isFramed: boolean;
}

function TeamBox({ credits, isFramed }: TeamBoxProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.box, isFramed && [styles.framed, { borderColor: colors.divider }]]}>
      {credits.map(({ creditedProfile, specialtyNames }) => (
        <View key={creditedProfile.id} style={styles.person}>
          <View style={[styles.avatar, { backgroundColor: colors.panel2 }]}>
            <ProfileIcon color={colors.muted} size={20} />
          </View>
          <View style={styles.name}>
            <Text numberOfLines={1} size={16} weight={600}>
              {getCleanName(creditedProfile.fullName)}
            </Text>
            <Text color={colors.semiMuted} numberOfLines={1} size={14}>
              {specialtyNames.join(', ')}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/** The invite of a team with its latest shares. */
function useTeamInviteShares(teamInvite: Invite): readonly [Invite, () => void] {
  const apiClient = useApiClient();
  const [refreshed, setRefreshed] = useState<Invite | null>(null);

  const refresh = () => {
    fetchInvite(apiClient, { inviteToken: teamInvite.token }).then(setRefreshed, () =>
      // The error may name the address, and whoever has the token can take over a profile.
      console.log('Error refreshing invite'),
    );
  };
  return [refreshed?.token === teamInvite.token ? refreshed : teamInvite, refresh];
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  box: { gap: 18, borderRadius: 12 },
  framed: { padding: 18, borderWidth: 1 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1, gap: 3 },
  buttons: { gap: 10 },
});
