import { useEffect, useEffectEvent, useRef } from 'react';
import { RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useNavDimensions } from '@/app/navDimensions';
import { useRouter } from '@/app/router';
import { useRouteParams } from '@/app/useRouteParams';
import { useSession } from '@/core/SessionProvider';
import { UnclaimedLevel } from '@/domain/enums';
import { useTheme } from '@/ui/theme/themes';
import { WindowScrollView } from '@/ui/theme/WindowScrollView';

import { shouldShowProfileDetailSidebar } from '../layout/profileSidebar';
import type { OrgDetailData } from '../orgDetailData';
import type { Profile } from '../profile';
import { ProfileDetailContent } from '../ProfileDetailContent';
import { parseProfileDetailTabValue } from '../works/parseProfileDetailTabValue';
import { ProfileNotices } from './ProfileNotices';

interface ProfilePageProps {
  readonly profile: Profile;
  readonly orgData: OrgDetailData | null;
  readonly isOwner: boolean;
  readonly workDetailRouteName: string;
  /** Told whether the header lies over the works. */
  readonly onChangeIsOverWorks: (isOverWorks: boolean) => void;
  readonly onRefresh: () => Promise<void>;
}

/** A profile in its scroll view. What the member chose on it stands in the route. */
export function ProfilePage(props: ProfilePageProps) {
  const { profile, orgData, isOwner, workDetailRouteName, onRefresh } = props;
  const { colors } = useTheme();
  const session = useSession();
  const router = useRouter();
  const { width } = useWindowDimensions();
  const { tab, category, refreshedAt, groupId } = useRouteParams();
  const selectedTab = parseProfileDetailTabValue(tab);
  const selectedCategorySlug = typeof category === 'string' && category ? category : null;
  const showSidebar = shouldShowProfileDetailSidebar(width);
  const { recordFeedTop, recordOffset } = useHeaderPlace(props.onChangeIsOverWorks);

  const nameTab = useEffectEvent(() => {
    if (tab !== selectedTab) router.replaceParams({ tab: selectedTab });
  });
  useEffect(() => nameTab(), []);

  return (
    <View
      style={[
        styles.page,
        { backgroundColor: profile.securityLevel === UnclaimedLevel ? colors.panel1 : colors.bg },
      ]}
    >
      <WindowScrollView
        contentContainerStyle={styles.content}
        id="window"
        key={profile.slug}
        onMomentumScrollEnd={({ nativeEvent }) => recordOffset(nativeEvent.contentOffset.y)}
        onScroll={({ nativeEvent }) => recordOffset(nativeEvent.contentOffset.y)}
        refreshControl={
          <RefreshControl
            onRefresh={() => void onRefresh()}
            refreshing={false}
            tintColor={colors.semiMuted}
          />
        }
        restoreScrollKey={profile.slug}
        scrollEventThrottle={100}
        showRestoredScrollHeight
        showsVerticalScrollIndicator={false}
      >
        <ProfileDetailContent
          groupId={toText(groupId)}
          isOwner={isOwner}
          onChangeFeedTop={showSidebar ? undefined : recordFeedTop}
          onRefresh={onRefresh}
          onSelectCategory={(slug) =>
            router.replaceParams({ category: slug === selectedCategorySlug ? null : slug })
          }
          onSelectTab={(nextTab) => router.replaceParams({ tab: nextTab })}
          orgData={orgData}
          profile={profile}
          profileDetail={profile.detail ?? null}
          profileSummary={profile.summary ?? null}
          refreshKey={toText(refreshedAt)}
          selectedCategorySlug={selectedCategorySlug}
          selectedTab={selectedTab}
          session={session}
          showSidebar={showSidebar}
          workDetailRouteName={workDetailRouteName}
        />
        <ProfileNotices isOwner={isOwner} profile={profile} />
      </WindowScrollView>
    </View>
  );
}

/** Follows the scrolling without a redraw, and tells only when the header comes over the works or leaves them. */
function useHeaderPlace(onChange: (isOverWorks: boolean) => void) {
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const offsetRef = useRef(0);
  const feedTopRef = useRef(Infinity);
  const isOverWorksRef = useRef(false);

  const compare = () => {
    const isOverWorks = offsetRef.current > feedTopRef.current;
    if (isOverWorks === isOverWorksRef.current) return;
    isOverWorksRef.current = isOverWorks;
    onChange(isOverWorks);
  };
  return {
    recordFeedTop: (top: number) => {
      feedTopRef.current = top - insets.top - topNavHeight - subnavHeight / 2;
      compare();
    },
    recordOffset: (offset: number) => {
      offsetRef.current = offset;
      compare();
    },
  };
}

function toText(value: unknown): string | null {
  return typeof value === 'string' || typeof value === 'number' ? String(value) || null : null;
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
