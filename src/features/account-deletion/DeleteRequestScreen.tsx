import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { DeleteRequestContent } from './DeleteRequestContent';

/** Leads a member who wants to go, step by step, to where their account or a business of theirs is deleted. */
export function DeleteRequestScreen() {
  // The screen still slides away when there is no member any more.
  const hasMember = isLoggedIn(useSession());
  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>{hasMember ? <DeleteRequestContent /> : null}</View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
