import { StyleSheet, View } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';
import type { RouteParamValue } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { ScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { ContactForm } from './ContactForm';

/** A letter to the people behind the app. Other screens open it with a subject. */
export function ContactScreen() {
  const { subject, body, path, appendName } = useRouteParams();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  useTrackPageView({ title: 'contactPelgra', contentGroup: 'contact', eventType: 'viewedContact' }, []);

  return (
    <ScreenTheme type="light">
      <View style={styles.screen}>
        <Nav bg={lightColors.bg} />
        <ScrollViewWithContext
          contentContainerStyle={{
            paddingTop: insets.top + topNavHeight + subnavHeight,
            paddingBottom: insets.bottom + 40,
          }}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          style={styles.screen}
        >
          <ScrollToFocusedInput />
          <View style={styles.column}>
            <ContactForm
              appendName={appendName === true || appendName === 'true'}
              body={toText(body)}
              path={toText(path) || null}
              subject={toText(subject)}
            />
          </View>
          <KeyboardSpacer />
        </ScrollViewWithContext>
      </View>
    </ScreenTheme>
  );
}

const toText = (param: RouteParamValue) => String(param ?? '');

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightColors.bg },
  column: { alignSelf: 'center', width: '100%', maxWidth: 400, paddingHorizontal: 20 },
});
