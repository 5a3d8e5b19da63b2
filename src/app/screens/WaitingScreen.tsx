import { StyleSheet, View } from 'react-native';

import { Spinner2 } from '@/ui/controls/Spinner2';
import { darkColors } from '@/ui/theme/palette';

/** In the place of a screen whose code is on its way. */
export function WaitingScreen() {
  return (
    <View style={styles.screen}>
      <Spinner2 color={darkColors.muted} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: darkColors.bg },
});
