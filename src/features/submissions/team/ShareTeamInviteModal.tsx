import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName, getFirstName } from '@/domain/profile/profileNames';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import type { Invite } from '@/features/network/invite';
import { ShareTeamInvite } from '@/features/network/invites/ShareTeamInvite';
import { TeamInviteLastShare } from '@/features/network/invites/TeamInviteLastShare';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, type ContentModalHandle, ContentModalScrollView } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { UnverifiedCreditsListProps } from './UnverifiedCreditsList';

interface ShareTeamInviteModalProps extends UnverifiedCreditsListProps {
  /** Whose invitation the link counts as. */
  readonly referringProfile: Profile;
  readonly inviteType: 'verifyCredits';
  readonly teamInvite: Invite;
  readonly noteText?: string;
  readonly refreshInviteShares: () => void;
  readonly onClose: () => void;
  readonly onShared?: (share: string) => void;
}

/** Sends a team the link with which it verifies its credits. */
export function ShareTeamInviteModal(props: ShareTeamInviteModalProps) {
  const { referringProfile, unverifiedCredits, teamInvite, lastShare, lastShareStale, noteText } = props;
  const { refreshInviteShares, onClose, onShared } = props;
  const { colors, isMobile } = useTheme();
  const { bottom } = useAppInsets();
  const sheetRef = useRef<ContentModalHandle>(null);
  const [justShared, setJustShared] = useState(false);

  const finishShare = (share: string) => {
    setJustShared(true);
    onShared?.(share);
  };

  return (
    <ContentModal
      footer={
        <View style={[styles.footer, { paddingBottom: bottom }]}>
          <SimpleButton
            bg={colors.invertedBg}
            color={colors.invertedFg}
            onPress={() => sheetRef.current?.dismiss()}
            style="filled"
          >
            {t('done')}
          </SimpleButton>
        </View>
      }
      handleScroll={false}
      onClose={onClose}
      ref={sheetRef}
      topSnapPoint="85%"
    >
      <ContentModalScrollView>
        <View style={[styles.content, { paddingHorizontal: isMobile ? 15 : 30 }]}>
          <Text center lineHeight={1.3} size={20} weight={600}>
            {getHeading(unverifiedCredits)}
          </Text>
          {unverifiedCredits.length > 0 ? (
            <Text center color={colors.mutedText} lineHeight={1.3} size={16}>
              {unverifiedCredits
                .map(({ creditedProfile }) => getCleanName(creditedProfile.fullName))
                .join(', ')}
            </Text>
          ) : null}
          <View style={[styles.box, { borderColor: colors.divider }]}>
            <ShareTeamInvite
              align="center"
              onRecorded={refreshInviteShares}
              onShared={finishShare}
              referringProfile={referringProfile}
              teamInvite={teamInvite}
            />
          </View>
          <TeamInviteLastShare
            justShared={justShared}
            lastShare={lastShare}
            lastShareStale={lastShareStale}
            textAlign="center"
            unverifiedCredits={unverifiedCredits}
          />
          {noteText ? (
            <Text center color={colors.mutedText} lineHeight={1.4} size={14}>
              {noteText}
            </Text>
          ) : null}
        </View>
      </ContentModalScrollView>
    </ContentModal>
  );
}

function getHeading([first, ...others]: readonly AggregatedCredit[]): string {
  if (!first || others.length > 0) return t('sendTeamLinkToVerifyCredits');
  return t('sendCollabLinkToVerifyCredits', { name: getFirstName(first.creditedProfile.fullName) });
}

const styles = StyleSheet.create({
  content: { gap: 15, paddingVertical: 30 },
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: 10 },
  footer: { margin: 20 },
});
