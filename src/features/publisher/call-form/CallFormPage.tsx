import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { getPublisherDashboardRoute } from '@/navigation/routeHelpers';
import { BottomInsetSpacer } from '@/ui/dialogs/BottomInsetSpacer';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

interface CallFormPageProps {
  readonly orgSlug: string;
  readonly children: (org: Profile) => ReactNode;
}

/** The page on which an organisation writes a call, once the organisation is known. */
export function CallFormPage({ orgSlug, children }: CallFormPageProps) {
  const { data, error, refresh } = useProfileDetailFetcher(orgSlug, null, {
    revalidate: false,
    updateViewerSession: false,
  });

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav backFallbackRoute={getPublisherDashboardRoute({ slug: orgSlug })} bg={darkColors.bg} />
        <WindowScrollView
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          scrollToFocusedInput
        >
          <TopNavSpacer />
          <View style={styles.column}>
            <LoadingContent req={{ data, error: data ? null : error, refresh }} style={styles.content}>
              {children}
            </LoadingContent>
          </View>
          <BottomInsetSpacer />
          <KeyboardSpacer />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  column: { width: '100%', maxWidth: 700, alignSelf: 'center' },
  content: { minHeight: 200 },
});
