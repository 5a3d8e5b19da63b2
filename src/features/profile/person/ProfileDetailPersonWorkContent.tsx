import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { shouldShowProfileWork } from '@/domain/profile/profileRules';
import { PostPhotosButton } from '@/features/people/PostPhotosButton';
import { SensitiveContentSmallIconToggle } from '@/features/safety/sensitive-content/SensitiveContentSmallIconToggle';
import { getAddWorkRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useTheme } from '@/ui/theme/themes';

import { shouldShowProfileDetailSidebar } from '../layout/profileSidebar';
import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { ProfileWorks } from '../works/ProfileWorks';

interface PersonWorkContentProps extends ProfileDetailBodyProps {
  readonly followed: boolean | null;
  readonly containerWidth: number;
  readonly containerHeight: number;
}

/** What a person made, and the tabs to choose by. */
export function ProfileDetailPersonWorkContent(props: PersonWorkContentProps) {
  const { profile, profileDetail, isOwner, showSidebar } = props;
  const { colors } = useTheme();
  const { width: windowWidth } = useWindowDimensions();
  if (!shouldShowProfileWork(profile, profileDetail)) return null;

  const isUnclaimed = profile.securityLevel === UnclaimedLevel;
  // A smaller window has the button for new photos in its corner, whatever stands beside the page.
  const hasTools = isOwner && shouldShowProfileDetailSidebar(windowWidth);
  return (
    <ProfileWorks
      {...props}
      backgroundColor={isUnclaimed ? colors.panel1 : colors.bg}
      paddingLeft={showSidebar ? 0 : 15}
      tabsStyle={showSidebar && isUnclaimed && styles.lowTabs}
      tools={hasTools ? <OwnerTools slug={profile.slug} /> : null}
    />
  );
}

function OwnerTools({ slug }: { readonly slug: string }) {
  const router = useRouter();
  return (
    <View style={styles.tools}>
      <SensitiveContentSmallIconToggle />
      <Pressable
        // A miss by a few pixels counts; a screen reader has the button itself.
        accessible={false}
        focusable={false}
        onPress={() => router.navigate(getAddWorkRoute({ slug, source: 'profileWorks' }))}
        style={styles.post}
      >
        <PostPhotosButton categorySlug={null} forProfileSlug={slug} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  lowTabs: { paddingTop: 40 },
  tools: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 15 },
  post: { width: 150 },
});
