import { useState } from 'react';

import { useLoveWork } from '@/features/photos/useLoveWork';
import { useRouter } from '@/navigation/router';

interface WorkDetailActionsInputs {
  readonly collectionId: string;
  /** It lists the comments: no sheet opens for them. */
  readonly hasSidebar: boolean;
}

export type AddCommentMode = 'text' | 'mention';

/** What the member does with the work in focus. */
export function useWorkDetailActions({ collectionId, hasSidebar }: WorkDetailActionsInputs) {
  const { replaceParams } = useRouter();
  const { onToggleLove, limitedMemberModal, checkMember } = useLoveWork(collectionId);
  const [addCommentMode, setAddCommentMode] = useState<AddCommentMode | null>(null);
  const showComments = () => replaceParams({ comments: true });

  return {
    limitedMemberModal,
    addCommentMode,
    onChangeAddCommentMode: setAddCommentMode,
    onToggleLove,
    onShowComments: () => {
      if (!hasSidebar) showComments();
      else checkMember({ source: 'comment', opts: { redirectIfLoggedOut: true }, onSuccess: showComments });
    },
    onShowCredits: () => replaceParams({ credits: true }),
    onShowLoves: () => replaceParams({ loves: true }),
    onShare: () => replaceParams({ share: true }),
  };
}
