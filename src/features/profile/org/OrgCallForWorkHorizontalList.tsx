import { StyleSheet, View } from 'react-native';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { OrgCallCard } from '@/features/calls/card/OrgCallCard';
import { HorizontalScrollButtons } from '@/ui/scrolling/HorizontalScroller';
import { ScrollView } from '@/ui/scrolling/ScrollView';

interface OrgCallForWorkHorizontalListProps {
  readonly calls: readonly SubmissionCategory[];
  readonly cardWidth: number;
  readonly paddingLeft: number;
  readonly groupId?: string | null;
}

/** An organisation's calls, side by side. */
export function OrgCallForWorkHorizontalList(props: OrgCallForWorkHorizontalListProps) {
  const { calls, cardWidth, paddingLeft, groupId } = props;
  return (
    <HorizontalScrollButtons id="call-for-work-horizontal-scroll-buttons" scrollStep={5 * cardWidth}>
      {(scrollHandlers) => (
        <ScrollView
          {...scrollHandlers}
          horizontal
          id="call-for-work-horizontal-scrollview"
          showsHorizontalScrollIndicator={false}
        >
          <View style={[styles.row, { paddingHorizontal: paddingLeft }]}>
            {calls.map((call) => (
              <View key={call.id} style={{ width: cardWidth }}>
                <OrgCallCard call={call} groupId={groupId} />
              </View>
            ))}
          </View>
        </ScrollView>
      )}
    </HorizontalScrollButtons>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 15 } });
