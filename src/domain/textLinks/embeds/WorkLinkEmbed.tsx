import { WorkDetailLink } from '@/app/WorkDetailLink';
import { useApiClient } from '@/core/AppContext';
import { getOwn } from '@/core/keyedRecord';
import { isLoggedIn } from '@/core/session';
import { useSessionOrNull } from '@/core/SessionProvider';
import { useStore, useStoreStateSelector } from '@/core/store';
import { getOverlaySize, SensitiveContentOverlay } from '@/domain/sensitiveContent/SensitiveContentOverlay';
import { useSensitiveContentState } from '@/domain/sensitiveContent/SensitiveContentProvider';
import { getFeedWorkCollectionId } from '@/features/feed/feedTypes';
import { getProfileWorksCollectionId } from '@/features/feed/sources/profileWorkCollection';
import type { Work } from '@/features/work/work';
import { fetchWork } from '@/features/work/workApi';
import { getCreditsForDisplay } from '@/features/work/workCredits';
import { formatWorkTitle } from '@/features/work/workRules';
import { updateCollectionWorksBySlug } from '@/features/work/workStore';
import { HeroCard } from '@/ui/media/HeroCard';
import { useTheme } from '@/ui/theme/themes';

import { EmbedWrapper } from './EmbedWrapper';
import { useMissingRecord } from './useMissingRecord';
import { useOnPressLink } from './useOnPressLink';

const WIDTH = 170;
const HEIGHT = 220;

export function WorkLinkEmbed({ slug }: { readonly slug: string }) {
  const apiClient = useApiClient();
  const store = useStore();
  const work = useStoreStateSelector((state) => getOwn(state.worksBySlug, slug));
  const load = async () => {
    const loaded = await fetchWork(apiClient, { slug, includeLocked: false });
    store.setState(({ worksBySlug }) => ({
      worksBySlug: updateCollectionWorksBySlug(worksBySlug, [loaded]),
    }));
  };
  const error = useMissingRecord(!work, load);

  return (
    <EmbedWrapper error={error} height={HEIGHT} width={WIDTH}>
      {work ? <WorkPicture onRefresh={load} work={work} /> : null}
    </EmbedWrapper>
  );
}

interface WorkPictureProps {
  readonly work: Work;
  readonly onRefresh: () => Promise<void>;
}

function WorkPicture({ work, onRefresh }: WorkPictureProps) {
  const { colors } = useTheme();
  const onPressLink = useOnPressLink();
  const session = useSessionOrNull();
  const viewerProfileId = isLoggedIn(session) ? session.profile.id : null;
  const { slug, blockStatus } = work;
  const state = useSensitiveContentState({
    key: slug,
    hasSensitiveContent: work.hasSensitiveContent && !blockStatus,
  });
  const isShown = Boolean(state.alwaysShowSensitive || state.showSensitive);
  const isCovered = state.isSensitive && !isShown;

  return (
    <>
      <WorkDetailLink
        accessibilityLabel={formatWorkTitle(work, viewerProfileId)}
        feedItemImageSize="verySmall"
        onPress={onPressLink}
        params={{ collectionId: getPostersCollectionId(work, viewerProfileId) }}
        routeName="standalone-work-detail"
        slug={slug}
      >
        <HeroCard
          aspectRatio={WIDTH / HEIGHT}
          bg={colors.imageBg}
          borderRadius={8}
          shadeOpacity={0}
          size="verySmall"
          work={blockStatus || isCovered ? null : work}
        />
      </WorkDetailLink>
      {state.isSensitive ? (
        <SensitiveContentOverlay
          content={work}
          onRefreshContent={() => void onRefresh().catch(() => {})} // the card keeps what it has
          showSensitive={isShown}
          size={getOverlaySize(WIDTH)}
          toggleShowSensitive={state.toggleShowSensitive}
        />
      ) : null}
    </>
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
