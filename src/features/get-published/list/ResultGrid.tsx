import { useWindowDimensions } from 'react-native';

import type { RequestState } from '@/core/requests/useRequestReducer';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { useTheme } from '@/ui/theme/themes';

import type { CallCardOptions } from './callCardDefaults';
import { CallForWorkGridVirtualList } from './CallForWorkGridVirtualList';
import type { CallGridOptions } from './callGrid';
import { useCallsForWorkModal } from './useCallsForWorkModal';

interface ResultGridProps
  extends CallCardOptions, Pick<CallGridOptions, 'targetItemWidth' | 'aspectRatio' | 'horizontalAlign'> {
  readonly id: string;
  readonly groupId: string;
  readonly filters: GetPublishedFilters;
  readonly req: RequestState<readonly SubmissionCategory[]>;
  readonly onRetry: () => void;
  readonly paddingLeft: number;
}

/** All calls that were found, with what matters to who filtered them. */
export function ResultGrid(props: ResultGridProps) {
  const { filters, req, onRetry, paddingLeft, ...gridProps } = props;
  const { isMobile, isDesktop } = useTheme();
  const { width } = useWindowDimensions();
  const [callsModal, showCalls] = useCallsForWorkModal({
    groupId: props.groupId,
    refreshKey: filters.refreshKey,
  });

  return (
    <>
      <LoadingContent onRetry={onRetry} req={req}>
        {(calls) => (
          <CallForWorkGridVirtualList
            {...gridProps}
            calls={calls}
            containerWidth={width}
            onShowMoreCalls={isDesktop ? showCalls : undefined}
            paddingHorizontal={paddingLeft}
            showDeadline={filters.sort === 'closeDate'}
            showSocialCount={!isMobile}
          />
        )}
      </LoadingContent>
      {callsModal}
    </>
  );
}
