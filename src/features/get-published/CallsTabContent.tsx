import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import type { useShouldShowGetPublishedHowItWorks } from '@/features/calls/explainer/useShouldShowGetPublishedHowItWorks';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { countGetPublishedFilters, type GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { getCallForWorkListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { FadeIn } from '@/platform/FadeIn';

import { GetPublishedFilterBar } from './filters/GetPublishedFilterBar';
import { GetPublishedGenreContent } from './genre/GetPublishedGenreContent';
import { GetPublishedFeaturedContent } from './home/GetPublishedFeaturedContent';
import { GetPublishedOrgListContent } from './publishers/GetPublishedOrgListContent';
import { GetPublishedSearchContent } from './search/GetPublishedSearchContent';

interface CallsTabContentProps {
  readonly filters: GetPublishedFilters;
  readonly isDetail: boolean;
  readonly paddingLeft: number;
  /** Whether the home explains how submitting works, and what ends that. */
  readonly howItWorks: ReturnType<typeof useShouldShowGetPublishedHowItWorks>;
}

/** The filters, and the calls or publishers that they ask for. */
export function CallsTabContent(props: CallsTabContentProps) {
  const { filters, isDetail, paddingLeft, howItWorks } = props;
  const { navigate } = useRouter();
  // The title, the tabs and the filters are there at once; all that was found takes its time.
  const isOpen = useDeferredValue(true, false);
  return (
    <>
      {isDetail ? (
        <TopNavSpacer inset={false} nav={false} />
      ) : (
        <View style={[styles.filters, filters.genre && styles.filtersOnPhoto]}>
          <GetPublishedFilterBar
            filters={filters}
            inactiveFilterBg={filters.genre ? 'rgba(0, 0, 0, 0.5)' : undefined}
            onChange={(changed) => navigate(getCallForWorkListRoute(changed))}
            paddingLeft={paddingLeft}
          />
        </View>
      )}
      {isOpen && filters.refreshKey ? (
        <FadeIn key={JSON.stringify(filters)}>
          <FoundContent
            filters={filters}
            howItWorks={howItWorks}
            paddingLeft={paddingLeft}
            refreshKey={filters.refreshKey}
          />
        </FadeIn>
      ) : null}
    </>
  );
}

interface FoundContentProps extends Omit<CallsTabContentProps, 'isDetail'> {
  readonly refreshKey: string;
}

function FoundContent({ filters, paddingLeft, howItWorks, refreshKey }: FoundContentProps) {
  const { genre, orgType } = filters;
  if (genre) return <GetPublishedGenreContent filters={filters} paddingLeft={paddingLeft} />;
  if (orgType) {
    return <GetPublishedOrgListContent orgType={orgType} paddingLeft={paddingLeft} refreshKey={refreshKey} />;
  }
  if (countGetPublishedFilters(filters) > 0) {
    return <GetPublishedSearchContent filters={filters} paddingLeft={paddingLeft} />;
  }
  const [shouldShowHowItWorks, hideHowItWorks] = howItWorks;
  return (
    <GetPublishedFeaturedContent
      onHideHowItWorks={hideHowItWorks}
      paddingLeft={paddingLeft}
      refreshKey={refreshKey}
      shouldShowHowItWorks={shouldShowHowItWorks}
    />
  );
}

const styles = StyleSheet.create({
  filters: { paddingTop: 20, paddingBottom: 40 },
  filtersOnPhoto: { paddingTop: 0 },
});
