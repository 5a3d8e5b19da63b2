import { useApiClient } from '@/core/AppContext';
import { isLoggedIn } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { getProfileWorksCollectionId } from '@/features/feed/sources/profileWorkCollection';
import { WorkFeedItem } from '@/features/feed/WorkFeedItem';
import type { Work } from '@/features/work/work';
import { fetchWork } from '@/features/work/workApi';
import { getCreditsForDisplay } from '@/features/work/workCredits';
import { updateCollectionWorksBySlug } from '@/features/work/workStore';
import { getFeedWorkCollectionId } from '@/navigation/paths/feedTypes';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';

import { EMBED_HEIGHT, EMBED_WIDTH, EmbedWrapper } from './EmbedWrapper';
import { useMissingRecord } from './useMissingRecord';
import { useOnPressLink } from './useOnPressLink';

export function WorkLinkEmbed({ slug }: { readonly slug: string }) {
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSessionOrNull();
  const onPressLink = useOnPressLink();
  const work = useStoreStateSelector((state) => getOwn(state.worksBySlug, slug));
  const load = async () => {
    const loaded = await fetchWork(apiClient, { slug, includeLocked: false });
    store.setState(({ worksBySlug }) => ({
      worksBySlug: updateCollectionWorksBySlug(worksBySlug, [loaded]),
    }));
  };
  const error = useMissingRecord(!work, load);
  const viewerProfileId = isLoggedIn(session) ? session.profile.id : null;

  return (
    <EmbedWrapper error={error}>
      {work ? (
        <WorkFeedItem
          getWorkDetailRoute={(opened) =>
            getWorkDetailRoute(slug, 'standalone-work-detail', {
              collectionId: getPostersCollectionId(opened, viewerProfileId),
            })
          }
          height={EMBED_HEIGHT}
          onPress={onPressLink}
          onRefreshWork={() => void load().catch(() => {})} // the card keeps what it has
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
