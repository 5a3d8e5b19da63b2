import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getPhotosSection } from '@/domain/profile/agencyRoster';
import type { Profile } from '@/domain/profile/profile';
import { getProfileContentShareInfo } from '@/domain/profile/profileSharing';
import { ContentShareButtonList } from '@/features/sharing/ContentShareButtonList';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProfileWorkAddedModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** The new photos are there: now others should hear of them. */
export function ProfileWorkAddedModal({ profile, onClose }: ProfileWorkAddedModalProps) {
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const section = getPhotosSection(useSession(), profile);

  return (
    <ContentModal
      accessibilityLabel={t('photosPostedTitle')}
      footer={(dismiss) => (
        <View style={[styles.footer, { paddingBottom: bottom + 30 }]}>
          <SimpleButton onPress={dismiss} style="outline">
            {t('done')}
          </SimpleButton>
        </View>
      )}
      onClose={onClose}
    >
      <View style={styles.content}>
        <View style={[styles.badge, { backgroundColor: colors.profileApproved }]}>
          <CheckThinIcon color={colors.defaultButtonFg} size={20} />
        </View>
        <Text accessibilityRole="header" center size={20} weight={600}>
          {t('photosPostedTitle')}
        </Text>
        <View style={styles.text}>
          <Text center color={colors.semiMuted} lineHeight={1.3} size={16}>
            {t('shareLatestWorkDescription')}
          </Text>
        </View>
        <View style={styles.share}>
          <ContentShareButtonList
            {...getProfileContentShareInfo(profile, { tab: 'latest', section })}
            onComplete={() => {}}
            referringProfile={profile}
            scroll
          />
        </View>
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  footer: { padding: 30 },
  content: { alignItems: 'center', gap: 10, paddingVertical: 30 },
  badge: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  text: { paddingHorizontal: 20 },
  share: { width: '100%', paddingVertical: 30 },
});
