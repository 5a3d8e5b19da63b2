import { StyleSheet, View } from 'react-native';

import { useMemberSession } from '@/member/login/useMemberSession';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { ProSetupContent } from './ProSetupContent';

/** Walks a member through what their website is built from, one screen for each step. */
export function ProSetupScreen() {
  useMemberSession({ target: '/pro-setup' });

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>
        <ProSetupContent />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
