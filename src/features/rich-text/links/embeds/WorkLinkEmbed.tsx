import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getViewerProfile } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import type { Work } from '@/domain/works/work';
import { fetchWork } from '@/domain/works/workApi';
import { getCreditsForDisplay } from '@/domain/works/workCredits';
import { updateCollectionWorksBySlug } from '@/domain/works/workStore';
import { WorkFeedItem } from '@/features/photos/WorkFeedItem';
import { getFeedWorkCollectionId } from '@/navigation/paths/feedTypes';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';

import { EMBED_HEIGHT, EMBED_WIDTH, EmbedWrapper } from './EmbedWrapper';
import { useOnPressLink } from './useOnPressLink';

export function WorkLinkEmbed({ slug: linkedSlug }: { readonly slug: string }) {
  const session = useSessionOrNull();
  const onPressLink = useOnPressLink();
  const {
    data: work,
    error,
    refresh,
  } = useStoredFetcher({
    subject: linkedSlug,
    revalidate: false,
    read: ({ worksBySlug }, slug) => getOwn(worksBySlug, slug),
    async load(apiClient, slug) {
      const loaded = await fetchWork(apiClient, { slug, includeLocked: false });
      return ({ worksBySlug }) => ({ worksBySlug: updateCollectionWorksBySlug(worksBySlug, [loaded]) });
    },
  });
  const viewerProfileId = getViewerProfile(session)?.id ?? null;

  return (
    <EmbedWrapper error={error}>
      {work ? (
        <WorkFeedItem
          getWorkDetailRoute={(opened) =>
            getWorkDetailRoute(linkedSlug, 'standalone-work-detail', {
              collectionId: getPostersCollectionId(opened, viewerProfileId),
            })
          }
          height={EMBED_HEIGHT}
          onPress={onPressLink}
          onRefreshWork={() => void refresh()}
          showLove={false}
          showPublicationCredit={false}
          width={EMBED_WIDTH}
          work={work}
        />
      ) : null}
    </EmbedWrapper>
  );
}

/** From the work the member goes on through the works of whoever posted it. */
function getPostersCollectionId(work: Work, viewerProfileId: number | null): string {
  const { opCredit } = getCreditsForDisplay({
    workCredits: work.credits,
    uploaderProfileId: work.uploaderProfileId,
    viewerProfileId,
    excludeBlocked: true,
  });
  return opCredit ? getProfileWorksCollectionId(opCredit.creditedProfile.slug) : getFeedWorkCollectionId();
}
