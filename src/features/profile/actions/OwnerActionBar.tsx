import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getProfileContentShareInfo } from '@/domain/profile/profileSharing';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { getSettingsRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { useTheme } from '@/ui/theme/themes';

import { SecondaryButton, type SecondaryButtonProps } from './SecondaryButton';
import { SuggestionsToggle } from './SuggestionsToggle';

interface OwnerActionBarProps extends SecondaryButtonProps {
  readonly profile: Profile;
  readonly showingSuggested: boolean;
  readonly onToggleSuggested: () => void;
}

/** What an owner does with the own profile. */
export function OwnerActionBar(props: OwnerActionBarProps) {
  const { profile, showingSuggested, onToggleSuggested, ...secondary } = props;
  const { colors } = useTheme();
  const router = useRouter();
  const [limitedMemberInfoModal, check] = useLimitedMemberInfoModal();
  const [isSharing, setIsSharing] = useState(false);
  const isApprovedPerson = profile.profileType === 'creative' && profile.securityLevel >= ApprovedLevel;

  const share = () =>
    check({
      source: 'shareOwnProfile',
      // An approved member has a sheet of their own, with a picture for their followers elsewhere.
      onSuccess: () =>
        isApprovedPerson ? router.replaceParams({ modal: 'shareApproved' }) : setIsSharing(true),
      opts: { redirectIfLoggedOut: true },
    });

  return (
    <>
      <View style={styles.row}>
        <View style={styles.main}>
          <SimpleButton
            onPress={() => router.navigate(getSettingsRoute({ slug: profile.slug, section: 'profile' }))}
            style="primary"
            textWeight={600}
          >
            {t('editProfile')}
          </SimpleButton>
        </View>
        <View style={styles.small}>
          <SimpleButton accessibilityLabel={t('share')} onPress={share} style="outline">
            <ShareOutlineIcon color={colors.fg} size={22} />
          </SimpleButton>
        </View>
        <SuggestionsToggle isOpen={showingSuggested} onToggle={onToggleSuggested} />
      </View>
      <SecondaryButton {...secondary} />
      {isSharing ? (
        <ContentShareModal {...getProfileContentShareInfo(profile)} onClose={() => setIsSharing(false)} />
      ) : null}
      {limitedMemberInfoModal}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  main: { flex: 1 },
  small: { width: 50 },
});
