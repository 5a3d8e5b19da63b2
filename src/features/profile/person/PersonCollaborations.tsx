import { Pressable, StyleSheet } from 'react-native';

import type { Profile, ProfileSummary } from '@/domain/profile/profile';
import { ProfileCollaborations } from '@/features/people/collaborations/ProfileCollaborations';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { useRouter } from '@/navigation/router';

interface PersonCollaborationsProps {
  readonly profile: Profile;
  readonly profileSummary: ProfileSummary | null;
  readonly followed: boolean | null;
  readonly isOwner: boolean;
}

/** Whom a person worked with; a press opens the whole list. */
export function PersonCollaborations(props: PersonCollaborationsProps) {
  const { profile, profileSummary, followed, isOwner } = props;
  const router = useRouter();
  const redirect = useRedirectIfLoggedOut();
  const open = () => {
    if (!redirect({ source: 'viewCollabs', target: `/${profile.slug}` })) {
      router.replaceParams({ modal: 'collabs' });
    }
  };
  return (
    <Pressable
      accessibilityRole="button"
      disabled={Boolean(profile.blockStatus)} // the list stays closed
      hitSlop={6}
      onPress={open}
      style={styles.box}
    >
      <ProfileCollaborations
        collabCount={profileSummary?.collabCount ?? null}
        followed={followed}
        isOwner={isOwner}
        key={String(followed)} // who may see them changes with it
        profile={profile}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', maxWidth: 450, alignSelf: 'center', paddingHorizontal: 15, paddingTop: 15 },
});
