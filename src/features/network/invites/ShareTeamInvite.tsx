import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { trackContentShare } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { ContentShareButtonList } from '@/features/sharing/ContentShareButtonList';
import { ignoreFailure } from '@/features/sharing/nativeShare';
import { copyText } from '@/platform/clipboard';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { CopyIcon } from '@/ui/icons/CopyIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Invite } from '../invite';
import { preloadInviteImage } from '../inviteApi';
import { getInviteContentShareInfo } from '../inviteRules';

interface ShareTeamInviteProps {
  /** Whose invitation the link counts as. */
  readonly referringProfile: Profile;
  readonly teamInvite: Pick<Invite, 'token'>;
  readonly align?: 'left' | 'center';
  /** Told "copyLink" for the link itself, else the invite's token. */
  readonly onShared?: (share: string) => void;
  /** The service knows of the share: the invite lists it from now on. */
  readonly onRecorded?: () => void;
}

/** The link that lets a team claim its credits, and the ways to send it. */
export function ShareTeamInvite(props: ShareTeamInviteProps) {
  const { referringProfile, teamInvite, align = 'left', onShared, onRecorded } = props;
  const { token } = teamInvite;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const isPreloadedRef = useRef(false);
  const info = getInviteContentShareInfo(token, { title: t('verifyYourCreditOnPelgra') });

  function reportShare(share: string) {
    if (!isPreloadedRef.current) preloadInviteImage(token);
    isPreloadedRef.current = true;
    onShared?.(share);
  }

  async function copyLink() {
    const isCopied = await copyText(info.contentUrl);
    const share = { contentType: info.contentType, slug: token, shareType: 'copyLink' };
    trackContentShare(apiClient, share).then(onRecorded).catch(ignoreFailure);
    if (isCopied) showActionFeedback({ type: 'info', message: t('linkCopied') });
    reportShare('copyLink');
  }

  return (
    <View>
      <Pressable
        accessibilityLabel={t('copyLink')}
        accessibilityRole="button"
        onPress={() => void copyLink()}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Text align={align} color={colors.semiMuted} numberOfLines={1} size={16} style={styles.address}>
          {info.contentUrl}
        </Text>
        <CopyIcon color={colors.semiMuted} size={20} />
      </Pressable>
      <View style={[styles.buttons, { backgroundColor: colors.panel1 }]}>
        <ContentShareButtonList
          {...info}
          align={align}
          bg={colors.panel1}
          buttonSize={40}
          onComplete={reportShare}
          onRecorded={onRecorded}
          padding={10}
          referringProfile={referringProfile}
          scroll
          textColor={colors.semiMuted}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 15, paddingHorizontal: 15 },
  address: { flex: 1 },
  pressed: { opacity: 0.6 },
  buttons: { paddingVertical: 15 },
});
