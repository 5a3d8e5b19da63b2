import { ScrollView, StyleSheet } from 'react-native';

import { config } from '@/core/settings/config';
import { getBuildFacts } from '@/platform/buildFacts';

import { KeyValue } from './KeyValue';

export function BuildFactList() {
  const { appOwnership, nativeAppVersion, nativeBuildVersion, runtimeVersion, ...others } = getBuildFacts();
  const release = { appOwnership, nativeAppVersion, nativeBuildVersion, runtimeVersion };
  const facts = { ...release, appVersion: config.appVersion, ...others };
  return (
    <ScrollView contentContainerStyle={styles.facts} horizontal id="debug-menu-scrollview">
      {Object.entries(facts).map(([label, value]) => (
        <KeyValue key={label} label={label} value={JSON.stringify(value ?? null, null, 2)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ facts: { flexDirection: 'column', gap: 14 } });
