import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Comment, CommentReaction } from '@/domain/works/comment';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CommentActions } from './CommentActions';
import { CommentAuthor, getCommentAuthorLevel } from './CommentAuthor';
import { CommentText } from './CommentText';
import { useCommentScroll } from './useCommentScroll';

const HEADSHOT_SIZE = 48;
const REPLY_HEADSHOT_SIZE = 30;
/** How much of its room a headshot's picture fills: its ring takes the rest. */
const PICTURE_SHARE = 43 / HEADSHOT_SIZE;

export interface CommentHandlers {
  readonly onReply: (comment: Comment) => void;
  readonly onShowMenu: (comment: Comment) => void;
  readonly onReact: (comment: Comment, reaction: CommentReaction | null) => void;
}

interface CommentListItemProps extends CommentHandlers {
  readonly comment: Comment;
  readonly isCaption?: boolean;
  /** Written by the work's poster. */
  readonly isOp: boolean;
  /** Written by somebody who took part in the work. */
  readonly isContributor: boolean;
  readonly isReply?: boolean;
  /** The member is answering this comment. */
  readonly isReplyTo: boolean;
}

/** One comment, with its author and what the member can do with it. */
export function CommentListItem(props: CommentListItemProps) {
  const { comment, isCaption, isOp, isContributor, isReply, isReplyTo } = props;
  const { colors, theme } = useTheme();
  const session = useSession();
  const viewRef = useRef<View>(null);
  const scrollIntoView = useCommentScroll(viewRef, comment.id);

  const notice = getNotice(comment);
  const showMenu = notice ? undefined : () => props.onShowMenu(comment);
  const reply = () => {
    if (isLoggedIn(session)) scrollIntoView();
    props.onReply(comment);
  };
  const panel = theme === 'light' ? colors.panel1 : colors.panel2;

  return (
    <View ref={viewRef} style={styles.row}>
      <CommentHeadshot isEmpty={notice !== null} isReply={isReply} profile={comment.profile} />
      <View style={styles.content}>
        <Pressable
          accessibilityRole={showMenu && 'button'}
          disabled={!showMenu}
          onLongPress={showMenu}
          onPress={showMenu}
          style={[styles.bubble, { backgroundColor: isReplyTo ? colors.panel1Hilite : panel }]}
        >
          {notice ? (
            <Text color={colors.mutedText} size={14}>
              {notice}
            </Text>
          ) : (
            <>
              <CommentAuthor isContributor={isContributor} isOp={isOp} profile={comment.profile} />
              <CommentText text={comment.body} />
            </>
          )}
        </Pressable>
        {notice ? null : (
          <CommentActions comment={comment} isCaption={isCaption} onReact={props.onReact} onReply={reply} />
        )}
      </View>
    </View>
  );
}

/** What stands in the place of a comment that is not shown. */
function getNotice({ dateDeleted, profile }: Comment): string | null {
  if (dateDeleted) return t('commentDeleted');
  return profile.blockStatus ? t('commentUnavailable') : null;
}

interface CommentHeadshotProps extends Pick<Comment, 'profile'> {
  readonly isReply?: boolean;
  readonly isEmpty: boolean;
}

function CommentHeadshot({ profile, isReply, isEmpty }: CommentHeadshotProps) {
  const { colors } = useTheme();
  const size = isReply ? REPLY_HEADSHOT_SIZE : HEADSHOT_SIZE;
  if (isEmpty) {
    const pictureSize = size * PICTURE_SHARE;
    const circle = { width: pictureSize, height: pictureSize, borderRadius: pictureSize / 2 };
    return (
      <View style={[styles.headshot, { width: size }]}>
        <View style={[circle, { backgroundColor: colors.panel2 }]} />
      </View>
    );
  }
  return (
    <ProfileLink
      accessibilityLabel={profile.fullName}
      hitSlop={Math.max(0, (44 - size) / 2)}
      slug={profile.slug}
      style={[styles.headshot, { width: size }]}
    >
      <CircleHeadshot hideRing={getCommentAuthorLevel(profile) === null} profile={profile} size={size} />
    </ProfileLink>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  headshot: { alignItems: 'center' },
  content: { flex: 1 },
  bubble: { gap: 3, paddingVertical: 8, paddingHorizontal: 10, borderRadius: 10 },
});
