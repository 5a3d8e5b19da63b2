import { useState } from 'react';

import { useToggleWorkLoved } from '@/features/feed/useToggleWorkLoved';
import { useLimitedMemberInfoModal } from '@/features/onboarding/limited-member/useLimitedMemberInfoModal';
import { useRouter } from '@/navigation/router';

import type { Work } from '../work';

interface WorkDetailActionsInputs {
  readonly collectionId: string;
  /** It lists the comments: no sheet opens for them. */
  readonly hasSidebar: boolean;
}

export type AddCommentMode = 'text' | 'mention';

const redirectIfLoggedOut = { redirectIfLoggedOut: true };

/** What the member does with the work in focus. */
export function useWorkDetailActions({ collectionId, hasSidebar }: WorkDetailActionsInputs) {
  const { replaceParams } = useRouter();
  const [limitedMemberModal, check] = useLimitedMemberInfoModal();
  const toggleLoved = useToggleWorkLoved();
  const [addCommentMode, setAddCommentMode] = useState<AddCommentMode | null>(null);
  const showComments = () => replaceParams({ comments: true });

  return {
    limitedMemberModal,
    addCommentMode,
    onChangeAddCommentMode: setAddCommentMode,
    onToggleLove: (work: Work) => {
      check({
        source: 'loveWork',
        opts: redirectIfLoggedOut,
        onSuccess: () => void toggleLoved({ work, collectionId }),
      });
    },
    onShowComments: () => {
      if (hasSidebar) check({ source: 'comment', opts: redirectIfLoggedOut, onSuccess: showComments });
      else showComments();
    },
    onShowCredits: () => replaceParams({ credits: true }),
    onShowLoves: () => replaceParams({ loves: true }),
    onShare: () => replaceParams({ share: true }),
  };
}
