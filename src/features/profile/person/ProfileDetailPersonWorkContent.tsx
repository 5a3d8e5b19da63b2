import { Pressable, StyleSheet, View } from 'react-native';

import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { shouldShowProfileWork } from '@/domain/profile/profileRules';
import { PostPhotosButton } from '@/features/people/PostPhotosButton';
import { SensitiveContentSmallIconToggle } from '@/features/safety/sensitive-content/SensitiveContentSmallIconToggle';
import { getAddWorkRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useTheme } from '@/ui/theme/themes';

import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { ProfileDetailTabNav } from '../works/ProfileDetailTabNav';
import { ProfileDetailWorksFeed } from '../works/ProfileDetailWorksFeed';

interface PersonWorkContentProps extends ProfileDetailBodyProps {
  readonly followed: boolean | null;
  readonly containerWidth: number;
  readonly containerHeight: number;
}

/** What a person made, and the tabs to choose by. */
export function ProfileDetailPersonWorkContent(props: PersonWorkContentProps) {
  const { session, profile, profileDetail, isOwner, showSidebar, containerWidth, containerHeight } = props;
  const { colors } = useTheme();
  if (!shouldShowProfileWork(profile, profileDetail)) return null;

  const isUnclaimed = profile.securityLevel === UnclaimedLevel;
  return (
    <>
      <View style={[styles.tabs, showSidebar && isUnclaimed && styles.lowTabs]}>
        <View style={styles.tabNav}>
          <ProfileDetailTabNav
            onSelectCategory={props.onSelectCategory}
            onSelectTab={props.onSelectTab}
            paddingLeft={showSidebar ? 0 : 15}
            profile={profile}
            selectedCategorySlug={props.selectedCategorySlug}
            selectedTab={props.selectedTab}
            session={session}
          />
        </View>
        {showSidebar && isOwner ? <OwnerTools slug={profile.slug} /> : null}
      </View>
      <ProfileDetailWorksFeed
        backgroundColor={isUnclaimed ? colors.panel1 : colors.bg}
        collectionId={props.collectionId}
        containerHeight={containerHeight}
        containerWidth={containerWidth}
        fetcherResult={props.workCollectionFetcherResult}
        isOwner={isOwner}
        onChangeContainerTop={props.onChangeFeedTop}
        paddingLeft={showSidebar ? 0 : 15}
        profile={profile}
        session={session}
        workDetailRouteName={props.workDetailRouteName}
        worksType={props.selectedTab}
      />
    </>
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
  tabs: { flexDirection: 'row', alignItems: 'flex-start', paddingBottom: 5 },
  lowTabs: { paddingTop: 40 },
  tabNav: { flex: 1 },
  tools: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 15 },
  post: { width: 150 },
});
