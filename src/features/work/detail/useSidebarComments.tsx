import type { RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canAddComment, canViewComments } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { canMemberPerformAction } from '@/member/limited/limitedMemberRules';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { Text } from '@/ui/theme/Text';

import { Comments } from '../comments/Comments';
import { CommentsDisabled } from '../comments/NoCommentsContent';
import { useCommentBar } from '../comments/useCommentBar';
import { useWorkComments } from '../comments/useWorkComments';

interface SidebarCommentsInputs {
  readonly work: Work;
  /** What holds the comments. */
  readonly scrollRef: RefObject<ScrollHandle | null>;
}

/** A work's comments, and the bar to write one where the member may do so. */
export function useSidebarComments({ work, scrollRef }: SidebarCommentsInputs) {
  const session = useSession();
  const [limitedMemberModal, checkMember] = useLimitedMemberInfoModal();
  const [commentsReq, commentsReqActions, refreshComments] = useWorkComments(work.slug);
  const mayComment = canMemberPerformAction(session, 'comment');
  const { commentBar, onReply, ...barState } = useCommentBar({
    work,
    commentsReq,
    commentsReqActions,
    scrollRef,
    addCommentMode: null,
    showInPortal: false,
    editable: mayComment,
  });
  const ifAllowed = (onSuccess?: () => void) => {
    checkMember({ source: 'comment', onSuccess, opts: { redirectIfLoggedOut: true } });
  };

  const comments = canViewComments(session, work) ? (
    <View style={styles.comments}>
      <Text accessibilityRole="header" size={20} weight={600}>
        {t('commentsTitle')}
      </Text>
      <Comments
        {...barState}
        commentsReq={commentsReq}
        commentsReqActions={commentsReqActions}
        includeCaption
        onReply={(comment) => ifAllowed(() => onReply(comment))}
        refreshComments={refreshComments}
        work={work}
      />
      {limitedMemberModal}
    </View>
  ) : (
    <CommentsDisabled />
  );

  if (!canAddComment(session, work)) return { comments, commentBar: null };
  return {
    comments,
    commentBar: mayComment ? (
      commentBar
    ) : (
      <Pressable accessibilityLabel={t('addComment')} accessibilityRole="button" onPress={() => ifAllowed()}>
        <View style={styles.lockedBar}>{commentBar}</View>
      </Pressable>
    ),
  };
}

const styles = StyleSheet.create({
  comments: { gap: 15, paddingHorizontal: 15 },
  lockedBar: { pointerEvents: 'none' },
});
