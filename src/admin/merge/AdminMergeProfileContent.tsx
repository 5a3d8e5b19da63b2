import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { getUnsentText } from '@/core/storage/unsent';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useToggleState } from '@/ui/controls/useToggleState';
import { NiceError } from '@/ui/loading/NiceError';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';

import { AdminMergeProfileHeader } from './AdminMergeProfileHeader';
import { AdminMergeProfileComparison } from './comparison/AdminMergeProfileComparison';
import { MergeConfirmSheet } from './MergeConfirmSheet';
import { getMergeEmailPlace } from './mergeRules';
import { type MergeOptions, useAdminMergeProfileState } from './useAdminMergeProfileState';

/** Two columns are readable from here on; a narrower phone scrolls sideways. */
const NARROWEST_COMPARISON = 360;

/** Two profiles side by side, and what makes one of them. */
export function AdminMergeProfileContent(props: MergeOptions) {
  const merge = useAdminMergeProfileState(props);
  const { width } = useWindowDimensions();
  const [isConfirming, , confirm, closeConfirm] = useToggleState(false);
  const [isEmailWanted, setIsEmailWanted] = useState(true);
  // After a swap the rows stay while the service judges the other direction.
  const [isCompared, setIsCompared] = useState(false);
  if (merge.report && !isCompared) setIsCompared(true);

  const { sourceAdminInfo, destAdminInfo, sourceCollabs, destCollabs, report, mergeReq } = merge;
  const isComplete = sourceAdminInfo && destAdminInfo && sourceCollabs && destCollabs && isCompared;
  if (!isComplete || (!report && merge.error)) {
    return (
      <View style={styles.waiting}>
        {merge.error ? <NiceError error={merge.error} /> : <Spinner2 timeout={500} />}
      </View>
    );
  }

  const isDone = mergeReq.data === true;
  const comparison = (
    <AdminMergeProfileComparison
      {...{ ...merge, sourceAdminInfo, destAdminInfo, sourceCollabs, destCollabs }}
    />
  );
  return (
    <View style={styles.content}>
      <AdminMergeProfileHeader
        onMerge={isDone ? undefined : confirm}
        onSwap={merge.isMerged ? undefined : merge.onSwap}
        report={report}
      />
      {isMobileWidth(width) ? (
        <ScrollView
          horizontal
          scrollEnabled={width < NARROWEST_COMPARISON} // or the strips inside would never move
          showsHorizontalScrollIndicator={false}
          style={styles.content}
        >
          <ScrollViewWithContext style={{ width: Math.max(width, NARROWEST_COMPARISON) }}>
            {comparison}
            <BottomNavSpacer />
          </ScrollViewWithContext>
        </ScrollView>
      ) : (
        <ScrollViewWithContext style={styles.content}>
          <View style={styles.wide}>{comparison}</View>
        </ScrollViewWithContext>
      )}
      {isConfirming ? (
        <MergeConfirmSheet
          isEmailWanted={isEmailWanted}
          merge={merge}
          onChangeEmailWanted={setIsEmailWanted}
          onClose={closeConfirm}
          onMerge={async (emailText) => {
            const isMerged = await merge.onMerge(emailText);
            if (isMerged) getUnsentText(getMergeEmailPlace(props)).set('');
            else confirm(); // whoever dragged the sheet away learns of the failure
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1 },
  wide: { width: '100%', maxWidth: 1100, alignSelf: 'center', paddingBottom: 200 },
});
