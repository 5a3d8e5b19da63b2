import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { SendProfileInviteModal } from '@/features/network/SendProfileInviteModal';
import { ClaimProfileModal } from '@/features/profile-edit/ownership/ClaimProfileModal';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { UnclaimedOrigin } from './UnclaimedOrigin';

interface UnclaimedInfoProps {
  readonly profile: Profile;
  /** The visitor was invited to be this person. */
  readonly isInviteRecipient: boolean;
  readonly onRefresh: () => unknown;
}

/** Nobody owns this profile yet: whoever it is, or knows them, can change that. */
export function UnclaimedInfo({ profile, isInviteRecipient, onRefresh }: UnclaimedInfoProps) {
  const { colors } = useTheme();
  const router = useRouter();
  const session = useSession();
  const [choice, setChoice] = useState<'claim' | 'invite' | null>(null);
  const hasClaimedRef = useRef(false);
  const close = () => {
    setChoice(null);
    // It may be theirs now, or have been somebody else's before. Read any earlier, that would close the sheet unread.
    if (hasClaimedRef.current) void onRefresh();
    hasClaimedRef.current = false;
  };
  const start = (source: string) => router.navigate(getStartRoute({ target: `/${profile.slug}`, source }));

  return (
    <View style={styles.column}>
      <View style={[styles.card, { backgroundColor: colors.panel2 }]}>
        <Text accessibilityRole="header" center size={16} weight={600}>
          {t('unclaimedProfile')}
        </Text>
        {isInviteRecipient ? (
          <View style={styles.option}>
            <Question>{t('isThisYou')}</Question>
            <SimpleButton onPress={() => start('claimProfile')} style="primary" textWeight={600}>
              {t('claimProfile')}
            </SimpleButton>
          </View>
        ) : (
          <EvenlySplitRow spacer={10}>
            <View style={styles.option}>
              <Question>{t('isThisYou')}</Question>
              <SimpleButton height={36} onPress={() => setChoice('claim')} style="outline" textSize={14}>
                {t('claimProfile')}
              </SimpleButton>
            </View>
            <View style={styles.option}>
              <Question>{t('knowThem')}</Question>
              <SimpleButton
                height={36}
                onPress={() => (isLoggedIn(session) ? setChoice('invite') : start('inviteProfile'))}
                style="outline"
                textSize={14}
              >
                {t('sendInvite')}
              </SimpleButton>
            </View>
          </EvenlySplitRow>
        )}
      </View>
      <UnclaimedOrigin profileSlug={profile.slug} />
      {choice === 'claim' ? (
        <ClaimProfileModal onAsk={() => (hasClaimedRef.current = true)} onClose={close} profile={profile} />
      ) : null}
      {choice === 'invite' ? <SendProfileInviteModal onClose={close} profile={profile} /> : null}
    </View>
  );
}

function Question({ children }: { readonly children: string }) {
  const { colors } = useTheme();
  return (
    <Text center color={colors.semiMuted} size={14}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 400, alignSelf: 'center', gap: 15 },
  card: { gap: 15, padding: 15, borderRadius: 10 },
  option: { gap: 8 },
});
