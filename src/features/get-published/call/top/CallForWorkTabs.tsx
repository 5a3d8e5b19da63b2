import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PillTabs } from '@/ui/controls/PillTabs';

export type CallForWorkTab = 'guidelines' | 'options';

interface CallForWorkTabsProps {
  readonly selectedTab: CallForWorkTab;
  readonly onGuidelines: () => void;
  readonly onOptions: () => void;
}

/** Switches between what a call asks for and the ways to submit to it. */
export function CallForWorkTabs({ selectedTab, onGuidelines, onOptions }: CallForWorkTabsProps) {
  return (
    <View style={styles.bar}>
      <PillTabs
        height={40}
        onSelect={(tab) => (tab === 'guidelines' ? onGuidelines() : onOptions())}
        selected={selectedTab}
        tabs={[
          { value: 'guidelines', label: t('guidelines') },
          { value: 'options', label: t('options') },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { alignItems: 'center', paddingHorizontal: 15 } });
