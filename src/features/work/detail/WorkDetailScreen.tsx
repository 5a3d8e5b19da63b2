import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import { Piece } from '@/core/Piece';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useFeatureFlag } from '@/core/settings/featureFlags';
import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { isModeratorAdmin } from '@/domain/profile/permissions';
import { fetchAndUpdateWork } from '@/domain/works/useWorkFetcher';
import { isSubmissionCollection } from '@/domain/works/workCollectionStore';
import { isHiddenInList } from '@/domain/works/workRules';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { useAppInsets } from '@/platform/safeArea';
import { IconButton } from '@/ui/controls/IconButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useToggleState } from '@/ui/controls/useToggleState';
import { PortalProvider } from '@/ui/dialogs/Portal';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { useCatchUp } from '@/ui/loading/useCatchUp';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { BackGestureHandler } from './BackGestureHandler';
import { MissingListNotice } from './MissingListNotice';
import { useInitialWork } from './useInitialWork';
import { useShownWorks } from './useShownWorks';
import { useWorkFocus } from './useWorkFocus';
import { WorkDetailScroller } from './WorkDetailScroller';

const GROUPED_FEED = { experimentalCategoryFeed: 'grouped' };

interface WorkDetailScreenProps {
  /** Moved through when the route names no collection. */
  readonly fallbackCollectionId?: string;
}

/** One work in full; a swipe leads to the next one of its collection. */
export function WorkDetailScreen({ fallbackCollectionId }: WorkDetailScreenProps) {
  const { name: routeName } = useRoute();
  const { slug, collection } = useRouteParams();
  const [initialSlug] = useState(slug);
  if (typeof initialSlug !== 'string') throw new InvariantError('Missing initial slug');
  if (typeof slug !== 'string') throw new InvariantError('Missing focused slug');
  const collectionId = typeof collection === 'string' ? collection : fallbackCollectionId;
  if (!collectionId) throw new InvariantError('Missing collection ID');

  const router = useRouter();
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSession();
  const insets = useAppInsets();
  const { width, height } = useWindowDimensions();
  const [isStaffMenuOpen, toggleStaffMenu] = useToggleState(false);

  const includeLocked = isSubmissionCollection(collectionId);
  const isGrouped = useFeatureFlag('experimentalFeeds');
  const { work: initialWork, error } = useInitialWork(initialSlug, includeLocked);
  const {
    works: collectionWorks,
    entriesBySlug,
    collectionTitle,
    error: collectionError,
    fetchMore,
  } = useWorkCollectionFetcher({
    collectionId,
    revalidate: false,
    extraParams: isGrouped ? GROUPED_FEED : undefined,
  });
  useCatchUp(fetchMore, isUnanswered(collectionError));
  const focusedWork = useStoreStateSelector((state) => getOwn(state.worksBySlug, slug) ?? null);
  const isInitialWorkHidden = initialWork !== null && isHiddenInList(session, initialWork, collectionId);
  const { works, isOrphan } = useShownWorks({
    initialWork,
    isInitialWorkHidden,
    focusedWork,
    collectionWorks,
  });

  const { focusWork, renderThreshold } = useWorkFocus({
    slug,
    initialSlug,
    collectionId,
    hasWorks: works !== null,
  });

  const refreshWork = async (refreshedSlug: string) => {
    try {
      await fetchAndUpdateWork({ apiClient, store, slug: refreshedSlug, includeLocked });
    } catch (failure) {
      console.error('Failed to refresh work', refreshedSlug, failure);
      reportError(failure);
    }
  };

  // Without the list that it belongs to, an opened photo stands alone.
  const content = works ? (
    <WorkDetailScroller
      collectionId={collectionId}
      containerHeight={height}
      containerWidth={width}
      entriesBySlug={entriesBySlug}
      focusedSlug={slug}
      focusedWorkIsOrphan={slug === initialSlug && isOrphan}
      fullyLoaded={collectionWorks !== null || collectionError !== null}
      insets={insets}
      isModerator={isModeratorAdmin(session)}
      onChangeFocusedWork={focusWork}
      onRefreshWork={refreshWork}
      renderThreshold={renderThreshold}
      routeName={routeName}
      unlistedSlug={isOrphan || !collectionWorks ? initialSlug : null}
      works={works}
    />
  ) : error ? (
    <View style={styles.center}>
      <NiceError
        {...(error.name === 'ApiNotFoundError' ? getMissingWorkInfo() : { error })}
        buttonLabel={t('goBack')}
        colors={darkColors}
        onButtonPress={router.back}
      />
    </View>
  ) : (
    <View style={styles.center}>
      <Spinner2 color={darkColors.muted} />
    </View>
  );

  const hasMenu = works !== null || error !== null;
  return (
    <ScreenTheme
      navHidden={isLoggedIn(session) && router.isBackInApp() && !isDesktopWidth(width)}
      navTransparent
      type="dark"
    >
      <PortalProvider>
        <Nav
          rightContent={
            hasMenu ? (
              <IconButton
                box={60}
                color={darkColors.fg}
                icon={MoreIcon}
                label={t('more')}
                onLongPress={toggleStaffMenu}
                onPress={() => router.replaceParams({ more: true })}
                style={styles.more}
              />
            ) : null
          }
          title={collectionTitle}
        />
        <View style={styles.screen}>
          {routeName === 'standalone-work-detail' ? (
            content
          ) : (
            <BackGestureHandler onBack={router.back} windowHeight={height} windowWidth={width}>
              {content}
            </BackGestureHandler>
          )}
        </View>
        {works && collectionError ? <MissingListNotice onRetry={fetchMore} /> : null}
        {isStaffMenuOpen ? <Piece view="AdminQuickMenuModal" onClose={toggleStaffMenu} /> : null}
      </PortalProvider>
    </ScreenTheme>
  );
}

/** The service's address of a photo tells a member nothing. */
const getMissingWorkInfo = () => ({ title: t('notFoundTitle'), message: t('photoNotFoundMessage') });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: darkColors.bg },
  more: { height: '100%' },
});
