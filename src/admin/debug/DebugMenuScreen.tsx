import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { config } from '@/core/settings/config';
import { isWebMouseOrTrackpadDetected, isWebTouchDevice, supportsHover } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { BuildFactList } from './BuildFactList';
import { DebugActions } from './DebugActions';
import { DebugLinks } from './DebugLinks';
import { KeyValue } from './KeyValue';
import { LanguageSelector } from './LanguageSelector';
import { LottieTest } from './LottieTest';
import { maskSecrets } from './maskSecrets';
import { useCookieManager } from './useCookieManager';

/** For the people who build the app: ways to hidden places, fresh starts, and what this build is. */
export function DebugMenuScreen() {
  useTrackPageView({ title: 'debugMenu', contentGroup: 'admin', eventType: 'viewedDebugMenuPage' }, []);
  return (
    <ScreenTheme type="light">
      <DebugMenuContent />
    </ScreenTheme>
  );
}

export function DebugMenuContent() {
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const [isLottieOpen, setIsLottieOpen] = useState(false);
  const { cookies, clearAll } = useCookieManager();

  return (
    <View style={styles.screen}>
      <Nav bg={lightColors.bg} title={t('debugMenu')} />
      <WindowScrollView
        contentContainerStyle={{
          paddingTop: insets.top + topNavHeight + subnavHeight,
          paddingBottom: insets.bottom + 60,
        }}
      >
        <DebugLinks onTestLottie={() => setIsLottieOpen(true)} />
        <DebugActions clearCookies={clearAll} />
        <View style={styles.values}>
          <LanguageSelector />
          <KeyValue label={t('supportsHover')} value={supportsHover()} />
          <KeyValue label={t('mouseDetected')} value={isWebMouseOrTrackpadDetected()} />
          <KeyValue label={t('webTouchDevice')} value={isWebTouchDevice()} />
          {cookies === null ? null : <KeyValue label={t('cookies')} value={cookies} />}
          {Object.entries(maskSecrets(config)).map(([name, value]) => (
            <KeyValue key={name} label={name} value={value} />
          ))}
          <BuildFactList />
        </View>
      </WindowScrollView>
      {isLottieOpen ? <LottieTest onClose={() => setIsLottieOpen(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightColors.bg },
  values: { width: 300, gap: 14, paddingTop: 20, paddingLeft: 20 },
});
