import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PillTabs } from '@/ui/controls/PillTabs';
import { useTheme } from '@/ui/theme/themes';

/** Beside all of them. */
export const GUIDELINES_MARGIN = 20;

interface CallForWorkGuidelinesAndOptionsProps {
  readonly guidelinesContent: ReactNode;
  readonly optionsContent: ReactNode;
  readonly shouldShowOptions: boolean;
  /** The tools of those who look after the call. */
  readonly editContent: ReactNode;
}

/** What a call asks for, and how one can submit to it. */
export function CallForWorkGuidelinesAndOptions(props: CallForWorkGuidelinesAndOptionsProps) {
  const { guidelinesContent, optionsContent, shouldShowOptions, editContent } = props;
  const { colors } = useTheme();
  const [selectedTab, setSelectedTab] = useState<CallForWorkTab>('guidelines');
  const isShowingOptions = shouldShowOptions && selectedTab === 'options';

  return (
    <View style={[styles.block, { backgroundColor: colors.bg }]}>
      {shouldShowOptions ? (
        <View style={styles.tabs}>
          <CallForWorkTabs
            onGuidelines={() => setSelectedTab('guidelines')}
            onOptions={() => setSelectedTab('options')}
            selectedTab={selectedTab}
          />
        </View>
      ) : null}
      {editContent ? <View style={styles.tools}>{editContent}</View> : null}
      {isShowingOptions ? optionsContent : guidelinesContent}
    </View>
  );
}

type CallForWorkTab = 'guidelines' | 'options';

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

const styles = StyleSheet.create({
  block: { paddingHorizontal: GUIDELINES_MARGIN, paddingVertical: 30 },
  tabs: { paddingBottom: 20 },
  tools: { paddingBottom: 30 },
  bar: { alignItems: 'center', paddingHorizontal: 15 },
});
