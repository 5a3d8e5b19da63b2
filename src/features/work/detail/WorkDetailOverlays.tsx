import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { Piece } from '@/core/Piece';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import type { Work } from '@/domain/works/work';
import { getWorkContentShareInfo } from '@/domain/works/workRules';
import { EditWorkModal } from '@/features/add-work/EditWorkModal';
import { ContentBlockModal } from '@/features/safety/block/ContentBlockModal';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { readFlag } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { CommentsModal } from '../comments/CommentsModal';
import { CreditsModal } from './credits/CreditsModal';
import { WorkDetailEmbedModal } from './embed/WorkDetailEmbedModal';
import { WorkInfoModal } from './info/WorkInfoModal';
import type { AddCommentMode } from './useWorkDetailActions';
import { WorkLovesModal } from './WorkLovesModal';

interface WorkDetailOverlaysProps {
  /** The one in focus. */
  readonly work: Work;
  readonly collectionId: string;
  readonly hasSidebar: boolean;
  readonly addCommentMode: AddCommentMode | null;
  readonly onChangeAddCommentMode: (mode: AddCommentMode | null) => void;
  readonly onRefreshWork: (slug: string) => void;
  readonly onAdminInfoChange: () => void;
}

const ALL_CLOSED = { more: false, loves: false, share: false, comments: false, credits: false };

/** Everything that opens above the work in focus. */
export function WorkDetailOverlays(props: WorkDetailOverlaysProps) {
  const { work, collectionId, hasSidebar, addCommentMode, onChangeAddCommentMode, onRefreshWork } = props;
  const { more, credits, comments, loves, share } = useRouteParams();
  const { replaceParams } = useRouter();
  const session = useSession();
  const viewerProfileId = getViewerProfile(session)?.id ?? null;
  const [form, setForm] = useState<'edit' | 'adminInfo' | 'embed' | 'block' | null>(null);
  const closeForm = () => setForm(null);
  const [reportModal, toggleReportModal] = useReportContentModal({
    content: { type: 'work', context: work },
  });

  const isDeleted = Boolean(work.deletedDate);
  const wasDeletedRef = useRef(isDeleted);
  const closeAll = useEffectEvent(() => {
    onChangeAddCommentMode(null);
    replaceParams(ALL_CLOSED);
  });
  useEffect(() => {
    if (isDeleted && !wasDeletedRef.current) closeAll();
    wasDeletedRef.current = isDeleted;
  }, [isDeleted]);

  return (
    <>
      {(!hasSidebar && readFlag(comments)) || addCommentMode ? (
        <CommentsModal
          addCommentMode={addCommentMode}
          onClose={() => {
            onChangeAddCommentMode(null);
            replaceParams({ comments: false });
          }}
          onShowCredits={() => replaceParams({ credits: true })}
          showAddComment={!readFlag(credits)}
          work={work}
        />
      ) : null}
      {readFlag(credits) ? (
        <CreditsModal
          onClose={() => replaceParams({ credits: false })}
          onRefresh={onRefreshWork}
          work={work}
        />
      ) : null}
      {readFlag(more) ? (
        <WorkInfoModal
          collectionId={collectionId}
          onClose={() => replaceParams({ more: false })}
          onEdit={() => setForm('edit')}
          onEditAdminInfo={() => setForm('adminInfo')}
          onEmbed={() => setForm('embed')}
          onReport={toggleReportModal}
          onUpdateBlock={() => setForm('block')}
          onViewLoves={() => replaceParams({ loves: true })}
          work={work}
        />
      ) : null}
      {readFlag(loves) ? (
        <WorkLovesModal onClose={() => replaceParams({ loves: false })} work={work} />
      ) : null}
      {readFlag(share) ? (
        <ContentShareModal
          {...getWorkContentShareInfo(work, collectionId, viewerProfileId)}
          onClose={() => replaceParams({ share: false })}
        />
      ) : null}
      {form === 'edit' ? <EditWorkModal onClose={closeForm} workSlug={work.slug} /> : null}
      {form === 'adminInfo' ? (
        <Piece view="WorkAdminInfoForm" onClose={closeForm} onSubmit={props.onAdminInfoChange} work={work} />
      ) : null}
      {form === 'embed' ? (
        <WorkDetailEmbedModal
          collectionId={collectionId}
          onClose={closeForm}
          viewerProfileId={viewerProfileId}
          work={work}
        />
      ) : null}
      {form === 'block' ? (
        <ContentBlockModal content={{ type: 'work', work, collectionId }} onClose={closeForm} />
      ) : null}
      {reportModal}
    </>
  );
}
