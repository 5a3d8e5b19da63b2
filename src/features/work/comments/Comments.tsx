import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canViewComments } from '@/domain/profile/permissions';
import type { Comment, CommentReaction } from '@/domain/works/comment';
import type { Work } from '@/domain/works/work';
import { setWorkCommentReaction } from '@/domain/works/workCommentApi';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useTellUnseen } from '@/ui/dialogs/useTellUnseen';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

import { CommentActionModal } from './CommentActionModal';
import { CommentList } from './CommentList';
import { CommentsDisabled } from './NoCommentsContent';
import type { WorkCommentsActions, WorkCommentsRequest } from './useWorkComments';

interface CommentsProps {
  readonly work: Work;
  readonly commentsReq: WorkCommentsRequest;
  readonly commentsReqActions: WorkCommentsActions;
  readonly refreshComments: () => Promise<void>;
  readonly addingComment: Comment | null;
  readonly commentBarFocused: boolean;
  readonly replyingToComment: Comment | null;
  readonly includeCaption: boolean;
  readonly onReply: (comment: Comment) => void;
}

/** The comments of a work, or why there are none to see. */
export function Comments(props: CommentsProps) {
  return <WorkComments {...props} key={props.work.slug} />;
}

/** What a member does with a comment outlasts a list that loads anew, or fails to. */
function WorkComments(props: CommentsProps) {
  const { work, commentsReqActions } = props;
  const session = useSession();
  const tellUnseen = useTellUnseen();
  const [menuComment, setMenuComment] = useState<Comment | null>(null);
  const [reportedComment, setReportedComment] = useState<Comment | null>(null);
  const [reportModal, toggleReportModal] = useReportContentModal({
    content: reportedComment && { type: 'comment', context: { comment: reportedComment, work } },
    onClose: () => setReportedComment(null),
  });

  const showMenu = (comment: Comment) => {
    setMenuComment(comment);
    setReportedComment(comment);
  };

  return (
    <>
      <CommentsContent {...props} onShowMenu={showMenu} />
      {menuComment ? (
        <CommentActionModal
          comment={menuComment}
          commentsReqActions={commentsReqActions}
          onClose={() => setMenuComment(null)}
          onReport={toggleReportModal}
          session={session}
          tellUnseen={tellUnseen}
          work={work}
        />
      ) : null}
      {reportModal}
    </>
  );
}

interface CommentsContentProps extends CommentsProps {
  readonly onShowMenu: (comment: Comment) => void;
}

function CommentsContent(props: CommentsContentProps) {
  const { work, commentsReq, refreshComments } = props;
  const session = useSession();
  const { colors } = useTheme();
  const { data, error } = commentsReq;

  if (error) {
    return (
      <NiceError buttonLabel={t('retry')} colors={colors} error={error} onButtonPress={refreshComments} />
    );
  }
  if (!canViewComments(session, work)) return <CommentsDisabled />;
  if (!data) {
    return (
      <View style={styles.loading}>
        <Spinner2 timeout={500} />
      </View>
    );
  }
  return <LoadedComments {...props} comments={data.comments} />;
}

function LoadedComments(props: CommentsContentProps & { readonly comments: readonly Comment[] }) {
  const { work, comments, commentBarFocused, replyingToComment } = props;
  const apiClient = useApiClient();
  const react = ({ id: commentId }: Comment, reaction: CommentReaction | null) => {
    void sendWish(`comment-reaction/${work.slug}/${commentId}`, {
      send: () => setWorkCommentReaction(apiClient, { workSlug: work.slug, commentId, reaction }),
      onRefused: (error) => console.error('Error reacting', error),
    });
  };

  return (
    <CommentList
      addingComment={props.addingComment}
      comments={comments}
      includeCaption={props.includeCaption}
      onReact={react}
      onReply={props.onReply}
      onShowMenu={props.onShowMenu}
      replyingToComment={commentBarFocused ? replyingToComment : null}
      work={work}
    />
  );
}

const styles = StyleSheet.create({ loading: { height: 200, justifyContent: 'center' } });
