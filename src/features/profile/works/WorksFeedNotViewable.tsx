import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isConnectionsOnly } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface WorksFeedNotViewableProps {
  readonly profile: Profile;
  /** Null while nobody knows whether the viewer follows the profile. */
  readonly followed: boolean | null;
  readonly onFollow: (profileId: number) => void;
}

/** Says why a profile's works are hidden from the viewer, and offers the way to them. */
export function WorksFeedNotViewable({ profile, followed, onFollow }: WorksFeedNotViewableProps) {
  const { colors } = useTheme();
  const redirect = useRedirectIfLoggedOut();
  const [limitedMemberModal, check] = useLimitedMemberInfoModal();
  const isForConnections = isConnectionsOnly(profile);
  const isAsked = isForConnections && followed === true;

  const press = () => {
    if (redirect({ source: isForConnections ? 'follow' : 'viewWork' })) return;
    check({ source: 'follow', onSuccess: () => onFollow(profile.id) });
  };

  return (
    <View style={styles.area}>
      <View style={[styles.card, { borderColor: colors.divider }]}>
        <Text accessibilityRole="header" center size={24} weight={600}>
          {t(isForConnections ? 'inNetworkOnly' : 'membersOnly')}
        </Text>
        <Text center color={colors.semiMuted} lineHeight={1.4}>
          {isForConnections
            ? t('connectionsOnlyPromptPhotos', { name: getCleanName(profile.fullName) })
            : t('membersOnlyDescriptionPhotos')}
        </Text>
        <View style={styles.button}>
          <SimpleButton disabled={isAsked} height={36} onPress={press} style="outline" textSize={14}>
            {isForConnections ? t(isAsked ? 'awaitingResponse' : 'connect') : t('joinFree')}
          </SimpleButton>
        </View>
      </View>
      {limitedMemberModal}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingHorizontal: 15 },
  card: {
    width: '100%',
    maxWidth: 430,
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 30,
    borderWidth: 1,
    borderRadius: 24,
  },
  button: { width: 200, maxWidth: '100%', marginTop: 10 },
});
