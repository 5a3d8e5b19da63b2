import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isConnectionsOnly } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { useProfilesFollowedWithChecks } from '@/features/network/useProfilesFollowedWithChecks';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProfileContentNotViewableModalProps {
  readonly profile: Profile;
  /** Says from where a visitor logs in. */
  readonly source: string;
  readonly onClose: () => void;
}

/** Says why a part of a profile is closed to the viewer, and offers the way in. */
export function ProfileContentNotViewableModal(props: ProfileContentNotViewableModalProps) {
  const { profile, source, onClose } = props;
  const { colors } = useTheme();
  const { followedSet, follow, limitedMemberInfoModal } = useProfilesFollowedWithChecks({
    profiles: profile,
    loginSource: source,
    onFollowed: onClose, // a member who may not follow yet reads why above the sheet
  });
  const isForConnections = isConnectionsOnly(profile);
  const isAsked = isForConnections && followedSet[profile.id] === true;
  const title = t(isForConnections ? 'inNetworkOnly' : 'membersOnly');

  return (
    <>
      <ShortModal accessibilityLabel={title} height="auto" onClose={onClose}>
        {(close) => (
          <View style={styles.content}>
            <Text accessibilityRole="header" center size={24} weight={600}>
              {title}
            </Text>
            <Text center color={colors.semiMuted} lineHeight={1.4}>
              {isForConnections
                ? t('connectionsOnlyPrompt', { name: getCleanName(profile.fullName) })
                : t('membersOnlyDescription')}
            </Text>
            <View style={styles.buttons}>
              <SimpleButton
                disabled={isAsked}
                onPress={() => follow(profile.id)}
                style={isAsked ? 'outline' : 'primary'}
                textWeight={600}
              >
                {isForConnections ? t(isAsked ? 'awaitingResponse' : 'connect') : t('joinFree')}
              </SimpleButton>
              <SimpleButton onPress={close} style="outline">
                {t('dismiss')}
              </SimpleButton>
            </View>
          </View>
        )}
      </ShortModal>
      {limitedMemberInfoModal}
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 10, paddingHorizontal: 30, paddingVertical: 40 },
  buttons: { width: '100%', gap: 5, marginTop: 15 },
});
