import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { shouldShowProfileModelCard } from '@/domain/measurements/modelCard';
import { getAddWorkRoute } from '@/navigation/routeHelpers';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { useTheme } from '@/ui/theme/themes';

import { ProfileMasthead2 } from '../masthead/ProfileMasthead2';
import type { MissingPhotosContentProps } from './ProfileDetailMissingPhotosContent';

/** The profile as it stands, with what it needs most. */
export function ProfileDetailMissingPhotosProfile(props: MissingPhotosContentProps) {
  const { profile, profileDetail, profileSummary, onEditDigitals, onRefresh } = props;
  const { colors } = useTheme();
  const isModel = shouldShowProfileModelCard(profile, profileDetail?.digitals ?? null);

  return (
    <View style={[styles.card, { backgroundColor: colors.bg }]}>
      <View style={styles.head}>
        <ProfileMasthead2
          isOwner
          onUpdateHeadshot={() => void onRefresh()}
          profile={profile}
          profileDetail={profileDetail}
          profileSummary={profileSummary}
          showLimitedMemberBadge
        />
      </View>
      <View style={[styles.actions, { backgroundColor: colors.panel1 }]}>
        {isModel ? (
          <SimpleButton onPress={() => onEditDigitals('images')} style="primary" textWeight={600}>
            {t('addDigitals')}
          </SimpleButton>
        ) : null}
        <ButtonLink
          {...getAddWorkRoute({ source: 'profileMissingPhotos' })}
          buttonStyle={isModel ? 'outline' : 'primary'}
          textWeight={600}
        >
          {t(isModel ? 'addPortfolioPhotos' : 'addPhotos')}
        </ButtonLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden' },
  head: { padding: 20 },
  actions: { gap: 10, padding: 20 },
});
