import { useEffect, useEffectEvent, useState } from 'react';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import type { Work } from '@/domain/works/work';
import { getWorkContentShareInfo } from '@/domain/works/workRules';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { CommentsModal } from '@/features/work/comments/CommentsModal';
import { CreditsModal } from '@/features/work/detail/credits/CreditsModal';
import { WorkLovesModal } from '@/features/work/detail/WorkLovesModal';
import { readFlag } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';

/** A screen that just opened finds its place before something covers it. */
const SETTLE_TIME = 200;

const NO_SELECTION = { selectedWorkSlug: null, selectedCollectionId: null };
const ALL_CLOSED = { selectedWorkSlug: null, share: false, credits: false, comments: false, loves: false };

interface WorkFeedModalsProps {
  readonly collectionId: string;
  readonly works: readonly Work[] | null | undefined;
}

/** Opens over the grid what the route asks for of one of its works. */
export function WorkFeedModals({ collectionId, works }: WorkFeedModalsProps) {
  const { selectedWorkSlug, selectedCollectionId, comments, credits, share, loves } = useRouteParams();
  const { replaceParams } = useRouter();
  const session = useSession();
  const isSettled = useIsSettled();

  const isOwnSelection = Boolean(selectedWorkSlug) && selectedCollectionId === collectionId;
  const work = isOwnSelection ? works?.find(({ slug }) => slug === selectedWorkSlug) : undefined;
  const isMissing = isOwnSelection && !work;
  const closeAll = useEffectEvent(() => replaceParams(ALL_CLOSED));
  useEffect(() => {
    if (isMissing) closeAll();
  }, [isMissing]);

  if (!isSettled || !work) return null;
  return (
    <>
      {readFlag(comments) ? (
        <CommentsModal
          addCommentMode={null}
          onClose={() => replaceParams({ comments: false, ...NO_SELECTION })}
          onShowCredits={() =>
            replaceParams({ credits: true, selectedWorkSlug: work.slug, selectedCollectionId: collectionId })
          }
          showAddComment={!readFlag(credits)}
          work={work}
        />
      ) : null}
      {readFlag(credits) ? (
        <CreditsModal onClose={() => replaceParams({ credits: false, ...NO_SELECTION })} work={work} />
      ) : null}
      {readFlag(share) ? (
        <ContentShareModal
          {...getWorkContentShareInfo(work, collectionId, getViewerProfile(session)?.id ?? null)}
          onClose={() => replaceParams({ share: false, ...NO_SELECTION })}
        />
      ) : null}
      {readFlag(loves) ? (
        <WorkLovesModal onClose={() => replaceParams({ loves: false, ...NO_SELECTION })} work={work} />
      ) : null}
    </>
  );
}

function useIsSettled(): boolean {
  const { addListener } = useScrollContext();
  const [isSettled, setIsSettled] = useState(false);

  useEffect(() => {
    if (isSettled) return undefined;
    const settle = () => setIsSettled(true);
    const timer = setTimeout(settle, SETTLE_TIME);
    const endListening = addListener?.(({ nativeEvent }) => {
      if (nativeEvent.contentOffset.y > 0) settle();
    });
    return () => {
      clearTimeout(timer);
      endListening?.();
    };
  }, [isSettled, addListener]);
  return isSettled;
}
