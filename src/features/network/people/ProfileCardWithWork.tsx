import { memo } from 'react';
import { View } from 'react-native';

import { ProfileCard, type ProfileCardProps } from '@/features/people/cards/ProfileCard';
import { ProfileWorkStrip, type ProfileWorkStripProps } from '@/features/photos/rows/ProfileWorkStrip';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

type ProfileCardWithWorkProps = ProfileCardProps & Omit<ProfileWorkStripProps, 'onSelectProfile'>;

/** One profile of a list, with a strip of its works. */
export const ProfileCardWithWork = memo(function ProfileCardWithWork(props: ProfileCardWithWorkProps) {
  const { profile, onSelectProfile } = props;
  const router = useRouter();

  const openProfile = () => {
    if (onSelectProfile) onSelectProfile(profile);
    else router.navigate(getProfileRoute(profile.slug));
  };

  return (
    <View style={{ gap: 5 }}>
      <ProfileCard {...props} />
      <ProfileWorkStrip {...props} onSelectProfile={openProfile} />
    </View>
  );
});
