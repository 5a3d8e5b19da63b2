import { StyleSheet, View } from 'react-native';

import { MEMBER_HEADSHOT_PROFILES } from '@/domain/profile/memberCounts';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { OverlappingHeadshots } from '@/features/people/cards/OverlappingHeadshots';
import { getProfileSlugFromTarget } from '@/member/login/loginTarget';
import { useRouteParams } from '@/navigation/useRouteParams';

import { getPhotoAssetForSpecialty, ProfileTitleStep } from './ProfileTitleStep';
import type { FinishProfileStepProps } from './stepProps';

/** Opens the questions about the member, for whom they came. */
export function PersonalTitleStep({ session, isLeaving, onContinue }: FinishProfileStepProps) {
  const { source, target } = parseOnboardingParams(useRouteParams());
  return (
    <ProfileTitleStep
      content={
        <View style={styles.members}>
          <OverlappingHeadshots
            fadeAfterFirst={false}
            offset={20}
            profiles={MEMBER_HEADSHOT_PROFILES}
            size={30}
          />
        </View>
      }
      imageName={getPhotoAssetForSpecialty(session.profile.defaultSpecialtyName)}
      navigating={isLeaving}
      onContinue={onContinue}
      referringProfileSlug={source === 'startSubmission' ? getProfileSlugFromTarget(target) : null}
    />
  );
}

const styles = StyleSheet.create({ members: { alignItems: 'center', paddingTop: 15 } });
