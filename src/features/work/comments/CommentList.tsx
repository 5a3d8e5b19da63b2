import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import type { Comment } from '@/domain/works/comment';
import type { Work } from '@/domain/works/work';
import { getCreditsForDisplay } from '@/domain/works/workCredits';

import { type CommentHandlers, CommentListItem } from './CommentListItem';
import { getCaptionComment, getCommentThreads } from './commentThreads';
import { NoCommentsContent } from './NoCommentsContent';

/** More than the sheet shows at first. */
const FIRST_THREADS = 10;

interface CommentListProps extends CommentHandlers {
  readonly work: Work;
  readonly comments: readonly Comment[];
  /** The member's own comment while it is on its way. */
  readonly addingComment: Comment | null;
  readonly replyingToComment: Comment | null;
  readonly includeCaption: boolean;
}

/** The comments of a work, as a talk: each with its replies below. */
export function CommentList(props: CommentListProps) {
  const { work, comments, addingComment, replyingToComment, includeCaption } = props;
  const { onReply, onShowMenu, onReact } = props;
  const session = useSession();
  const { opCredit, sortedCredits } = getCreditsForDisplay({
    workCredits: work.credits,
    uploaderProfileId: work.uploaderProfileId,
    viewerProfileId: getViewerProfile(session)?.id ?? null,
    excludeBlocked: true,
  });
  const contributorIds = new Set(sortedCredits.map(({ creditedProfile }) => creditedProfile.id));
  const threads = getCommentThreads(comments);
  // A long talk is drawn while the member reads its beginning.
  const isAllDue = useDeferredValue(true, false);
  const caption = includeCaption ? getCaptionComment(work, opCredit) : null;

  if (threads.length === 0 && !caption && !addingComment) return <NoCommentsContent />;

  const getItemProps = (comment: Comment) => ({
    comment,
    isOp: comment.profile.id === opCredit?.creditedProfile.id,
    isContributor: contributorIds.has(comment.profile.id),
    isReplyTo: comment.id === replyingToComment?.id,
    onReply,
    onShowMenu,
    onReact,
  });

  return (
    <View style={styles.list}>
      {caption ? <CommentListItem {...getItemProps(caption)} isCaption isContributor isOp /> : null}
      {addingComment?.replyToId === null ? (
        <View style={styles.adding}>
          <CommentListItem {...getItemProps(addingComment)} />
        </View>
      ) : null}
      {(isAllDue ? threads : threads.slice(0, FIRST_THREADS)).map(({ comment, replies }) => {
        const isAnswered = addingComment?.replyToId === comment.id;
        return (
          <View key={comment.id} style={styles.list}>
            <CommentListItem {...getItemProps(comment)} />
            {replies.length > 0 || isAnswered ? (
              <View style={[styles.list, styles.replies]}>
                {replies.map((reply) => (
                  <CommentListItem {...getItemProps(reply)} isReply key={reply.id} />
                ))}
                {isAnswered ? (
                  <View style={styles.adding}>
                    <CommentListItem {...getItemProps(addingComment)} isReply />
                  </View>
                ) : null}
              </View>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  replies: { marginLeft: 50 },
  adding: { opacity: 0.5, pointerEvents: 'none' },
});
