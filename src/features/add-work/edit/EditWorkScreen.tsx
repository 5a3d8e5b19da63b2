import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getFeedWorkCollectionId } from '@/navigation/paths/feedTypes';
import { readText } from '@/navigation/readParams';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { EditWorkContent } from './EditWorkContent';
import { useWorkToEdit } from './useWorkToEdit';

/** One photo to change. There is nothing to send: the member goes back when it is right. */
export function EditWorkScreen() {
  const params = useRouteParams();
  const workSlug = readText(params.workSlug);
  if (!workSlug) throw new InvariantError('Missing work slug for edit');

  const req = useWorkToEdit(workSlug);
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  useTrackPageView({ title: t('editPhoto'), contentGroup: 'upload', eventType: 'viewedEditWork' });

  return (
    <ScreenTheme navHidden type="dark">
      <View style={styles.screen}>
        <Nav
          backFallbackRoute={getWorkDetailRoute(workSlug, 'standalone-work-detail', {
            collectionId: getFeedWorkCollectionId(),
          })}
          bg={getTransparentColor(darkColors.bg, 235)}
          title={t('editPhoto')}
        />
        <WindowScrollView keyboardShouldPersistTaps="handled">
          <View
            style={[
              styles.column,
              { paddingTop: insets.top + topNavHeight + subnavHeight, paddingBottom: insets.bottom + 40 },
            ]}
          >
            <LoadingContent req={req} style={styles.content}>
              {(work) => <EditWorkContent forProfileSlug={readText(params.slug)} work={work} />}
            </LoadingContent>
          </View>
          <KeyboardSpacer />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  column: { width: '100%', maxWidth: 850, alignSelf: 'center' },
  content: { minHeight: 200 },
});
