import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import type { RequestState } from '@/core/requests/useRequestReducer';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { useShuffled } from '@/features/calls/list/useShuffled';
import { GetPublishedSponsoredSectionContent } from '@/features/calls/sponsored/GetPublishedSponsoredSectionContent';
import { useSponsoredCallsFetcher } from '@/features/calls/sponsored/useSponsoredCallsForWork';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';

import { SponsoredStripBox } from './SponsoredStripBox';

interface GetPublishedSponsoredSectionProps {
  /** The caller's request for the calls; without it the section makes its own. */
  readonly req?: RequestState<readonly SubmissionCategory[]>;
  readonly refreshKey: string | null;
  readonly initialIsVisible?: boolean;
  readonly paddingLeft: number;
  /** Nothing is sponsored: the section may go. */
  readonly onEmpty?: () => void;
}

/** The calls that publishers pay to have seen. */
export function GetPublishedSponsoredSection(props: GetPublishedSponsoredSectionProps) {
  const { refreshKey, initialIsVisible = true, paddingLeft, onEmpty } = props;
  const { isVisible, viewRef } = useScrollViewObservedItem({
    id: 'sponsored',
    initialIsVisible,
    threshold: 0.5,
  });
  const own = useSponsoredCallsFetcher({ enabled: isVisible && !props.req, refreshKey });
  const sponsored = useShuffled((props.req ?? own.req).data);

  const isEmpty = sponsored?.length === 0;
  const tellEmpty = useEffectEvent(() => onEmpty?.());
  useEffect(() => {
    if (isEmpty) tellEmpty();
  }, [isEmpty]);

  return (
    <View collapsable={false} ref={viewRef}>
      <SponsoredStripBox>
        {sponsored && !isEmpty ? (
          <GetPublishedSponsoredSectionContent
            isVisible={isVisible}
            paddingLeft={paddingLeft}
            sponsored={sponsored}
          />
        ) : null}
      </SponsoredStripBox>
    </View>
  );
}
