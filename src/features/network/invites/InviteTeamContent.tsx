import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FetcherResult } from '@/core/requests/useFetcher';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';

import type { UnclaimedTeam } from '../fetchTopUnclaimedTeam';
import { TeamInviteHeader } from './TeamInviteHeader';
import { isWorkJustPosted } from './teamInviteRules';
import { TeamLinkInvite } from './TeamLinkInvite';
import { UnclaimedCollabInviteList } from './UnclaimedCollabInviteList';
import type { ABTestGroup } from './useABTest';

interface InviteTeamContentProps {
  readonly abTestGroupId: ABTestGroup;
  readonly title: string;
  /** Whose photos the team made; the invites come from them. */
  readonly referringProfile: Profile;
  readonly teamFetcher: Pick<FetcherResult<UnclaimedTeam | true>, 'req' | 'refresh'>;
  /** Told how often an invite went out. */
  readonly onContinue: (shareCount: number) => void;
}

export function InviteTeamContent(props: InviteTeamContentProps) {
  const { abTestGroupId, title, referringProfile, teamFetcher, onContinue } = props;
  const session = useSession();
  const [shareCount, setShareCount] = useState(0);
  const countShare = () => setShareCount((count) => count + 1);
  const leave = () => onContinue(shareCount);

  return (
    <View style={styles.content}>
      <Text accessibilityRole="header" center lineHeight={1.2} size={28} weight={700}>
        {title}
      </Text>
      <LoadingContent req={{ ...teamFetcher.req, refresh: teamFetcher.refresh }} sendErrorReport>
        {(team) => {
          if (team === true || !team.teamInvite) return <NobodyToInvite onContinue={leave} />;
          const { works, unclaimedCredits, allInvitesBySlug, teamInvite } = team;
          return (
            <View style={styles.team}>
              <TeamInviteHeader unclaimedCount={unclaimedCredits.length} works={works} />
              {abTestGroupId === 'control' ? (
                <TeamLinkInvite
                  isFramed={isWorkJustPosted(works)}
                  onContinue={leave}
                  onOpen={() =>
                    void trackEvent(session, {
                      type: 'showedInviteTeamModal',
                      data: { unclaimedCollabCount: unclaimedCredits.length },
                    })
                  }
                  onShared={countShare}
                  shareCount={shareCount}
                  teamInvite={teamInvite}
                  unclaimedCredits={unclaimedCredits}
                />
              ) : (
                <>
                  <UnclaimedCollabInviteList
                    allInvitesBySlug={allInvitesBySlug}
                    onInviteSent={countShare}
                    sender={referringProfile}
                    unclaimedCredits={unclaimedCredits}
                  />
                  {shareCount > 0 ? (
                    <SlideIn delay={500}>
                      <SimpleButton onPress={leave} style="outline">
                        {t('continue')}
                      </SimpleButton>
                    </SlideIn>
                  ) : (
                    <UnderlineButton onPress={leave}>{t('skip')}</UnderlineButton>
                  )}
                </>
              )}
            </View>
          );
        }}
      </LoadingContent>
    </View>
  );
}

function NobodyToInvite({ onContinue }: { readonly onContinue: () => void }) {
  return (
    <View style={styles.team}>
      <Text center size={16}>
        {t('noTeamMembersToInvite')}
      </Text>
      <SimpleButton onPress={onContinue} style="primary">
        {t('continue')}
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 25 },
  team: { gap: 25 },
});
