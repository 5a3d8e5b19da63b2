import { StyleSheet, View } from 'react-native';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';
import { useTheme } from '@/ui/theme/themes';

import { OrgCardWithCalls } from '../publishers/OrgCardWithCalls';

interface GetPublishedSponsoredOrgWithCallsProps {
  readonly call: SubmissionCategory;
  readonly refreshKey: string;
  readonly paddingLeft: number;
}

/** The publisher of a sponsored call, with all its calls. */
export function GetPublishedSponsoredOrgWithCalls(props: GetPublishedSponsoredOrgWithCallsProps) {
  const { call, refreshKey, paddingLeft } = props;
  const { colors } = useTheme();
  const { isVisible, viewRef } = useScrollViewObservedItem({
    id: `sponsored-org-with-calls-${call.id}`,
    threshold: 0.5,
  });
  return (
    <View collapsable={false} ref={viewRef} style={[styles.band, { backgroundColor: colors.panel1 }]}>
      {isVisible ? (
        <OrgCardWithCalls
          groupId="get-published-sponsored"
          key={call.owner.id}
          org={call.owner}
          paddingLeft={paddingLeft}
          refreshKey={refreshKey}
          sponsored
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ band: { height: 290, paddingVertical: 20 } });
