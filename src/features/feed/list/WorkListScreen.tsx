import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { isModeratorAdmin } from '@/domain/profile/permissions';
import { PELGRA_PROFILE_SLUG } from '@/domain/profile/profileRules';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { useNavDimensions } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { getLastNavigationType } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { NiceError } from '@/ui/loading/NiceError';
import { Nav } from '@/ui/navigation/Nav';
import { PullToRefresh } from '@/ui/scrolling/PullToRefresh';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { useInitialWork } from '../grid/useInitialWork';
import { WorkFeed } from '../WorkFeed';
import { ListHeader } from './ListHeader';
import { useWorkListInfoRequest } from './useWorkListInfoRequest';
import { getListTitle } from './workListRules';

const WORK_ROUTE = 'list-work-detail';

/** A named list of works: the service's own, or what a member loves. */
export function WorkListScreen() {
  const params = useRouteParams();
  const listId = readText(params.listId);
  const profileSlug = readText(params.profileSlug);
  const session = useSession();
  const { width, height } = useWindowDimensions();
  const { insets, topNavHeight } = useNavDimensions();
  const [refreshedAt, setRefreshedAt] = useState<number | null>(null);
  const [isBack] = useState(() => getLastNavigationType() === 'pop');

  const info = useWorkListInfoRequest(listId, profileSlug);
  const collectionId = `list/${profileSlug ?? PELGRA_PROFILE_SLUG}/${listId ?? 'not-found'}`;
  const collection = useWorkCollectionFetcher({
    collectionId,
    extraParams: { refreshedAt },
    revalidate: !isBack || refreshedAt !== null,
    enabled: info.data !== null,
  });
  useInitialWork({ ...collection, collectionId, workDetailRouteName: WORK_ROUTE });
  useTrackPageView(
    {
      title: getListTitle(listId),
      contentGroup: 'work-list',
      eventType: 'viewedWorkList',
      data: listId ? { listId } : null,
    },
    [listId],
    info.data,
  );

  const workCount = collection.works?.length ?? 0;
  const top = insets.top + topNavHeight;
  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav touchThrough />
        <WindowScrollView
          id="work-list"
          refreshControl={<PullToRefresh onRefresh={() => setRefreshedAt(Date.now())} />}
          restoreScrollKey={workCount}
          scrollEventThrottle={100}
          shouldRestoreScroll={(savedKey) => workCount >= (Number(savedKey) || 0)}
          showsVerticalScrollIndicator={false}
        >
          <View style={{ height: top }} />
          {info.error ? (
            <View style={styles.error}>
              <NiceError colors={darkColors} error={info.error} />
            </View>
          ) : (
            <>
              <ListHeader listInfo={info.data} />
              <WorkFeed
                {...collection}
                collectionId={collectionId}
                containerHeight={height}
                containerWidth={width}
                insetBottom={insets.bottom}
                insetTop={top}
                isModerator={isModeratorAdmin(session)}
                minCols={2}
                paddingBottom={200}
                workDetailRouteName={WORK_ROUTE}
              />
            </>
          )}
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  error: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
