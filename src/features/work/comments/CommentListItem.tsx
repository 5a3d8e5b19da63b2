import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Comment, CommentReaction } from '@/domain/works/comment';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { isShortEmojiReaction } from '@/features/rich-text/emoji/isShortEmojiReaction';
import { TextWithMentions } from '@/features/rich-text/mentions/TextWithMentions';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CommentActions } from './CommentActions';
import { CommentAuthor, getCommentAuthorLevel } from './CommentAuthor';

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

/** The sheet has to stand still before its content scrolls. */
const SHEET_OPENS_MS = 400;

/** Lets a comment be scrolled to; the one that a link named comes into view by itself. */
function useCommentScroll(viewRef: RefObject<View | null>, commentId: number) {
  const { scrollHandleRef } = useScrollContext();
  const router = useRouter();
  const isLinked = String(useRouteParams().commentId ?? '') === String(commentId);

  const scrollIntoView = () => {
    if (viewRef.current) scrollHandleRef.current?.scrollToNode(viewRef.current, { verticalOnly: true });
  };

  const followLink = useEffectEvent(() => {
    router.replaceParams({ commentId: null });
    setTimeout(scrollIntoView, SHEET_OPENS_MS);
  });
  useEffect(() => {
    if (isLinked) followLink();
  }, [isLinked]);

  return scrollIntoView;
}

/** What a comment says. */
export function CommentText({ text }: { readonly text: string }) {
  const { colors } = useTheme();
  const size = isShortEmojiReaction(text) ? 20 : 14;
  const textProps = { size, lineHeight: 1.4 * size, weight: 400, color: colors.fg } as const;
  return (
    <Text {...textProps}>
      <TextWithMentions text={text} textProps={textProps} />
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  headshot: { alignItems: 'center' },
  content: { flex: 1 },
  bubble: { gap: 3, paddingVertical: 8, paddingHorizontal: 10, borderRadius: 10 },
});
