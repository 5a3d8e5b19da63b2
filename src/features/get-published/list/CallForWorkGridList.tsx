import { StyleSheet, View } from 'react-native';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { CallForWorkCard } from '@/features/calls/card/CallForWorkCard';
import { useTheme } from '@/ui/theme/themes';

import { CALL_LIST_CARD_DEFAULTS, type CallCardOptions } from './callCardDefaults';
import { type CallGridOptions, getCallFormWorkGridListInfo } from './callGrid';

export interface CallForWorkGridListProps extends CallGridOptions, CallCardOptions {
  readonly calls: readonly SubmissionCategory[];
}

/** Calls in columns. Long lists take `CallForWorkGridVirtualList`. */
export function CallForWorkGridList(props: CallForWorkGridListProps) {
  const { isMobile, isDesktop } = useTheme();
  const { containerWidth, paddingHorizontal, targetItemWidth, colMargin, rowMargin, ...others } = props;
  const { calls, aspectRatio, horizontalAlign, ...cardOptions } = others;
  const sizes = { containerWidth, paddingHorizontal, targetItemWidth, colMargin, rowMargin };
  const layout = getCallFormWorkGridListInfo({
    ...sizes,
    aspectRatio,
    horizontalAlign,
    isMobile,
    isDesktop,
  });
  if (layout.containerWidth <= 0) return null;

  return (
    <View style={[styles.grid, { paddingHorizontal, columnGap: layout.colMargin }]}>
      {calls.map((call, place) => (
        <View
          key={`${call.id}/${place}`}
          style={{ width: layout.itemWidth, paddingBottom: layout.rowMargin }}
        >
          <CallForWorkCard
            {...CALL_LIST_CARD_DEFAULTS}
            {...cardOptions}
            aspectRatio={layout.aspectRatio}
            category={call}
            horizontalAlign={layout.logoAlign}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
