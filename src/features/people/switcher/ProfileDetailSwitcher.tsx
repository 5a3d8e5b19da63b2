import { StyleSheet, View } from 'react-native';

import { isLoggedIn, type Session } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getProfileRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';

import { ProfileSwitcher } from './ProfileSwitcher';

interface SwitchableProfile {
  readonly isOwner: boolean | null;
  readonly viewerSession: Session;
}

export function shouldShowProfileSwitcher({ isOwner, viewerSession }: SwitchableProfile): boolean {
  return isOwner === true && isLoggedIn(viewerSession) && Boolean(viewerSession.detail.managedReps?.length);
}

/** On the page of a profile of one's own: changes to the others. */
export function ProfileDetailSwitcher({
  isOwner,
  viewerSession,
  selectedProfile,
}: SwitchableProfile & { readonly selectedProfile: Profile }) {
  const { subnavHeight } = useNavDimensions();
  if (!isLoggedIn(viewerSession) || !shouldShowProfileSwitcher({ isOwner, viewerSession })) return null;

  const { profile, detail } = viewerSession;
  const getRoute = ({ slug }: Profile): RouteRecord =>
    slug === profile.slug ? { routeName: 'my-profile' } : getProfileRoute(slug);
  return (
    <View style={[styles.row, { height: subnavHeight }]}>
      <ProfileSwitcher
        getRoute={getRoute}
        managedReps={detail.managedReps}
        selectedProfile={selectedProfile}
        sessionProfile={profile}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { justifyContent: 'center', alignItems: 'center' } });
