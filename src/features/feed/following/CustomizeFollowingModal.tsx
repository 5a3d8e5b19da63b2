import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FollowingMembersSection } from './FollowingMembersSection';

interface CustomizeFollowingModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** The members that the viewer follows, to choose anew. */
export function CustomizeFollowingModal({ profile, onClose }: CustomizeFollowingModalProps) {
  const { colors } = useTheme();
  return (
    <ContentModal
      desktopWebMaxWidth="800px"
      header={
        <View style={styles.header}>
          <Text center color={colors.muted} size={14} weight={500}>
            {t('customizeFollowing')}
          </Text>
        </View>
      }
      onClose={onClose}
    >
      <FollowingMembersSection paddingLeft={20} profileSlug={profile.slug} refreshKey={null} />
      <View style={styles.end} />
    </ContentModal>
  );
}

const styles = StyleSheet.create({ header: { padding: 15 }, end: { height: 60 } });
