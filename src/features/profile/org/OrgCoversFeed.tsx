import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import { WorkFeedHorizontal, type WorkFeedHorizontalProps } from '@/features/photos/rows/WorkFeedHorizontal';
import { useWorkCollection } from '@/features/photos/useWorkCollection';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';

interface OrgCoversFeedProps extends Pick<
  WorkFeedHorizontalProps,
  'paddingLeft' | 'workMarginRight' | 'borderRadius' | 'align'
> {
  readonly slug: string;
  readonly showLargeCards: boolean;
}

/** An organisation's covers, as the store has them. */
export function OrgCoversFeed(props: OrgCoversFeedProps) {
  const { slug, showLargeCards, paddingLeft, workMarginRight = 5, borderRadius, align } = props;
  const collectionId = getProfileWorksCollectionId(slug, 'covers');
  const { works } = useWorkCollection(collectionId);

  return (
    <WorkFeedHorizontal
      align={align}
      borderRadius={borderRadius}
      collectionId={collectionId}
      getWorkDetailRoute={(work) =>
        getWorkDetailRoute(work.slug, 'profile-item-work-detail', { collectionId })
      }
      isModerator={false}
      paddingLeft={paddingLeft ?? (showLargeCards ? 40 : 20)}
      showPublicationCredit={false}
      workHeight={showLargeCards ? 250 : 150}
      workMarginRight={workMarginRight}
      works={works}
    />
  );
}
