import { useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { canProfileHaveHero } from '@/domain/profile/profileRules';
import { useNavDimensions } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { RefreshControl } from '@/platform/RefreshControl';
import { WidthView } from '@/ui/controls/WidthView';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { HERO_ASPECT_RATIO } from '@/ui/theme/HeroHeaderBackground';
import type { ThemeColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import { shouldShowProfileDetailSidebar } from '../layout/profileSidebar';
import type { OrgDetailData } from '../orgDetailData';
import { ProfileDetailContent } from '../ProfileDetailContent';
import { parseProfileDetailTabValue } from '../works/parseProfileDetailTabValue';
import { ProfileNotices } from './ProfileNotices';

/** The free top of the page or its picture, what there is to read, or the works. */
export type HeaderPlace = 'top' | 'text' | 'works';

interface ProfilePageProps {
  readonly profile: Profile;
  readonly orgData: OrgDetailData | null;
  readonly isOwner: boolean;
  readonly workDetailRouteName: string;
  /** Told what the header lies over now. */
  readonly onChangeHeaderPlace: (place: HeaderPlace) => void;
  /** Loads all of it again, from the top. */
  readonly onPullDown: () => Promise<void>;
  /** Loads it again where the member is. */
  readonly onRefresh: () => Promise<void>;
}

/** A profile in its scroll view. What the member chose on it stands in the route. */
export function ProfilePage(props: ProfilePageProps) {
  const { profile, orgData, isOwner, workDetailRouteName, onPullDown } = props;
  const { colors } = useTheme();
  const session = useSession();
  const router = useRouter();
  const { tab, category, refreshedAt, groupId } = useRouteParams();
  const selectedTab = parseProfileDetailTabValue(tab);
  const selectedCategorySlug = readText(category);
  const { recordFeedTop, recordScroll } = useHeaderPlace(
    canProfileHaveHero(profile),
    props.onChangeHeaderPlace,
  );

  // The whole app is drawn again for it: that waits until the page stands.
  const isStanding = useDeferredValue(true, false);
  const nameTab = useEffectEvent(() => {
    if (tab !== selectedTab) router.replaceParams({ tab: selectedTab });
  });
  useEffect(() => {
    if (isStanding) nameTab();
  }, [isStanding]);

  return (
    <View style={[styles.page, { backgroundColor: getPageColor(profile, colors) }]}>
      <WindowScrollView
        contentContainerStyle={styles.content}
        id="window"
        key={profile.slug}
        onMomentumScrollEnd={recordScroll}
        onScroll={recordScroll}
        refreshControl={
          <RefreshControl
            onRefresh={() => void onPullDown()}
            refreshing={false}
            tintColor={colors.semiMuted}
          />
        }
        restoreScrollKey={profile.slug}
        scrollEventThrottle={100}
        showRestoredScrollHeight
        showsVerticalScrollIndicator={false}
      >
        <WidthView>
          {(pageWidth) => {
            const showSidebar = shouldShowProfileDetailSidebar(pageWidth);
            return (
              <ProfileDetailContent
                groupId={readText(groupId)}
                isOwner={isOwner}
                onChangeFeedTop={showSidebar ? undefined : recordFeedTop}
                onRefresh={props.onRefresh}
                onSelectCategory={(slug) =>
                  router.replaceParams({ category: slug === selectedCategorySlug ? null : slug })
                }
                onSelectTab={(nextTab) => router.replaceParams({ tab: nextTab })}
                orgData={orgData}
                profile={profile}
                profileDetail={profile.detail ?? null}
                profileSummary={profile.summary ?? null}
                refreshKey={readText(refreshedAt)}
                selectedCategorySlug={selectedCategorySlug}
                selectedTab={selectedTab}
                session={session}
                showSidebar={showSidebar}
                workDetailRouteName={workDetailRouteName}
              />
            );
          }}
        </WidthView>
        <ProfileNotices isOwner={isOwner} profile={profile} />
      </WindowScrollView>
    </View>
  );
}

/** A page that nobody owns yet is a little greyer. */
export function getPageColor({ securityLevel }: Profile, colors: ThemeColors): string {
  return securityLevel === UnclaimedLevel ? colors.panel1 : colors.bg;
}

/** Follows the scrolling without a redraw, and tells only when the header comes over something else. */
function useHeaderPlace(hasHero: boolean, onChange: (place: HeaderPlace) => void) {
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const offsetRef = useRef(0);
  const textTopRef = useRef(0);
  const feedTopRef = useRef(Infinity);
  const placeRef = useRef<HeaderPlace>('top');

  const compare = () => {
    const offset = offsetRef.current;
    const place = offset > feedTopRef.current ? 'works' : offset > textTopRef.current ? 'text' : 'top';
    if (place === placeRef.current) return;
    placeRef.current = place;
    onChange(place);
  };
  return {
    recordFeedTop: (top: number) => {
      feedTopRef.current = top - insets.top - topNavHeight - subnavHeight / 2;
      compare();
    },
    recordScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const heroHeight = hasHero ? nativeEvent.layoutMeasurement.width / HERO_ASPECT_RATIO : 0;
      textTopRef.current = Math.max(0, heroHeight - insets.top - topNavHeight - subnavHeight);
      offsetRef.current = nativeEvent.contentOffset.y;
      compare();
    },
  };
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
