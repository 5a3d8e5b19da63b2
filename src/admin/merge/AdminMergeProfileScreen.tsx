import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { useSession } from '@/core/session/SessionProvider';
import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { isSuperAdmin } from '@/domain/profile/permissions';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { AdminMergeProfileContent } from './AdminMergeProfileContent';
import { AdminMergeProfileSelector } from './AdminMergeProfileSelector';

/** Folds one profile into another. */
export function AdminMergeProfileScreen() {
  const session = useSession();
  const router = useRouter();
  const params = useRouteParams();
  const sourceSlug = readText(params.sourceSlug);
  const destSlug = readText(params.destSlug);
  if (!isSuperAdmin(session)) return null;

  return (
    <ScreenTheme type="light">
      <View style={styles.screen}>
        <Nav />
        {sourceSlug && destSlug ? (
          <MergePreview destSlug={destSlug} sourceSlug={sourceSlug} />
        ) : (
          <WindowScrollView
            keyboardDismissMode="interactive"
            keyboardShouldPersistTaps="handled"
            scrollToFocusedInput
          >
            <TopNavSpacer />
            <AdminMergeProfileSelector
              defaultDest={destSlug}
              defaultSource={sourceSlug}
              onSelect={(source, dest) =>
                router.navigate({
                  routeName: 'merge-profiles',
                  params: { sourceSlug: source, destSlug: dest },
                })
              }
            />
          </WindowScrollView>
        )}
      </View>
    </ScreenTheme>
  );
}

interface Pair {
  readonly sourceSlug: string;
  readonly destSlug: string;
}

function MergePreview({ sourceSlug, destSlug }: Pair) {
  const router = useRouter();
  const { width } = useWindowDimensions();
  const { req, refresh } = useFetcher(fetchBySlug, { sourceSlug, destSlug });
  const source = req.data?.get(sourceSlug);
  const destination = req.data?.get(destSlug);
  const pair = source && destination ? { source, destination } : null;

  return (
    <>
      <TopNavSpacer subnav={!isDesktopWidth(width)} />
      <LoadingContent
        req={{ data: pair, error: pair || req.loading ? null : req.error, refresh }}
        style={styles.content}
      >
        {(profiles) => (
          <AdminMergeProfileContent
            {...profiles}
            onMerge={() => {
              if (router.isFocused()) router.navigate(getProfileRoute(profiles.destination.slug));
            }}
            onSwap={() => router.replaceParams({ sourceSlug: destSlug, destSlug: sourceSlug })}
          />
        )}
      </LoadingContent>
    </>
  );
}

/** By the slugs they were asked for: a swap finds both at once. */
async function fetchBySlug(apiClient: ApiClient, { sourceSlug, destSlug }: Pair) {
  const slugs = [sourceSlug, destSlug];
  const profiles = await Promise.all(slugs.map((slug) => fetchProfileDetail({ apiClient, slug })));
  return new Map(slugs.map((slug, index) => [slug, profiles[index]!]));
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightColors.bg },
  content: { flex: 1 },
});
