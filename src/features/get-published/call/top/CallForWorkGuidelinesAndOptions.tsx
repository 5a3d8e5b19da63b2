import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

import { type CallForWorkTab, CallForWorkTabs } from './CallForWorkTabs';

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

const styles = StyleSheet.create({
  block: { paddingHorizontal: 20, paddingVertical: 30 },
  tabs: { paddingBottom: 20 },
  tools: { paddingBottom: 30 },
});
