import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { BlurryWorkBackground } from '@/features/photos/BlurryWorkBackground';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import {
  ADMIN_WORK_SEARCH_KEYS,
  isWorkSearchActive,
  parseWorkSearchParams,
  stringifyWorkSearchParams,
  type WorkSearchParams,
} from '@/features/photos/workSearchParams';
import { useSensitiveContentContext } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { TopNavSpacer, useNavDimensions } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { PullToRefresh } from '@/ui/scrolling/PullToRefresh';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { useStartAtTop } from '@/ui/scrolling/useStartAtTop';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';
import { UnseenText } from '@/ui/theme/UnseenText';

import { WorkSearchContent } from './WorkSearchContent';

/** How far a sample work shines through below the bar. */
const BACKGROUND_HEIGHT = 460;

const WITHOUT_ADMIN_VALUES = Object.fromEntries(ADMIN_WORK_SEARCH_KEYS.map((name) => [name, undefined]));

/** Finds photos by what they show. The route holds the search: every change of it is a link. */
export function WorkSearchScreen() {
  const routeParams = useRouteParams();
  const router = useRouter();
  const session = useSession();
  const scrollRef = useRef<ScrollHandle>(null);
  const { insets, topNavHeight } = useNavDimensions();
  const { alwaysShowSensitive } = useSensitiveContentContext();
  const [refreshedAt, setRefreshedAt] = useState<number | null>(null);
  const isNewVisit = useIsNewVisit();

  const showsSensitive = Boolean(alwaysShowSensitive);
  const searchParams = parseWorkSearchParams({
    ...routeParams,
    ...(!isStaffAdmin(session) && WITHOUT_ADMIN_VALUES), // the route may come from anybody's link
    // Where nobody can see such works there is nothing to choose, and no filter to show.
    ...(isSensitiveContentProhibitedPlatform() && { excludeSensitiveContent: undefined }),
  });
  const search = stringifyWorkSearchParams(searchParams, { alwaysShowSensitive: showsSensitive });
  const collectionId = `search/${search}`;
  const collection = useWorkCollectionFetcher({
    collectionId,
    extraParams: { refreshedAt, alwaysShowSensitive: showsSensitive, useCache: false },
    revalidate: isNewVisit,
    enabled: isWorkSearchActive(searchParams),
  });
  const workCount = collection.works?.length ?? 0;

  useStartAtTop(scrollRef, collectionId);
  useTrackPageView({
    title: 'Work Search',
    contentGroup: 'work-list',
    eventType: 'viewedWorkSearch',
    data: getTrackedSearch(searchParams, routeParams.source),
  });

  // Links may name the text "search"; it must not come back once the member changed it.
  const changeParams = (changes: WorkSearchParams) =>
    router.setParams({ search: undefined, ...searchParams, ...changes });

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav backFallbackRoute={{ routeName: 'root' }} touchThrough />
        <WindowScrollView
          id="works"
          keyboardShouldPersistTaps="handled"
          ref={scrollRef}
          refreshControl={
            <PullToRefresh
              onRefresh={() => setRefreshedAt(Date.now())}
              progressViewOffset={insets.top + topNavHeight}
            />
          }
          restoreScrollKey={workCount}
          shouldRestoreScroll={(savedCount) => workCount >= Number(savedCount)}
        >
          {searchParams.workSlug ? (
            <View style={[styles.background, { height: insets.top + topNavHeight + BACKGROUND_HEIGHT }]}>
              <BlurryWorkBackground workSlug={searchParams.workSlug} />
            </View>
          ) : null}
          <UnseenText accessibilityRole="header">{t('search')}</UnseenText>
          <TopNavSpacer />
          <WorkSearchContent
            collection={collection}
            collectionId={collectionId}
            onChangeParams={changeParams}
            searchParams={searchParams}
          />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

function getTrackedSearch({ text, workSlug, imageUrl, sort }: WorkSearchParams, source: unknown) {
  const tracked = { search: text, workSlug, imageUrl, sort, source: readText(source) };
  const set = Object.entries(tracked).flatMap(([name, value]) => (value ? [[name, value]] : []));
  return Object.fromEntries(set) as Readonly<Record<string, string>>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  background: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
