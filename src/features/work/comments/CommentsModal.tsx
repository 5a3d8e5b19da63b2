import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canAddComment } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { getWorkCommentCount } from '@/domain/works/workRules';
import { canMemberPerformAction } from '@/member/limited/limitedMemberRules';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { useAppInsets } from '@/platform/safeArea';
import {
  ContentModal,
  type ContentModalHandle,
  createCustomSheetBackgroundComponent,
} from '@/ui/dialogs/ContentModal';
import { ModalPortal } from '@/ui/dialogs/ModalPortal';
import { useIsScreenPortal } from '@/ui/dialogs/Portal';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { lightColors } from '@/ui/theme/palette';
import { LightTheme } from '@/ui/theme/themes';

import { type AddCommentMode, COMMENT_BAR_HEIGHT } from './CommentBar';
import { Comments } from './Comments';
import { CommentsModalHeader, CREDITS_HEIGHT } from './CommentsModalHeader';
import { useCommentBar } from './useCommentBar';
import { useWorkComments } from './useWorkComments';

/** Room to scroll the last comments above the keyboard. */
const KEYBOARD_ROOM = 350;

interface CommentsModalProps {
  readonly work: Work;
  /** How the member asked to write: then the bar opens ready for it. */
  readonly addCommentMode: AddCommentMode | null;
  /** `false` while another sheet lies over the comments. */
  readonly showAddComment: boolean;
  readonly onClose: () => void;
  readonly onShowCredits: (work: Work) => void;
}

/** The sheet in which a member reads a work's comments and writes new ones. */
export function CommentsModal(props: CommentsModalProps) {
  return (
    <LightTheme>
      <CommentsSheet {...props} />
    </LightTheme>
  );
}

function CommentsSheet(props: CommentsModalProps) {
  const { work, addCommentMode, showAddComment, onClose, onShowCredits } = props;
  const session = useSession();
  const { bottom } = useAppInsets();
  const isScreenPortal = useIsScreenPortal();
  const sheetRef = useRef<ContentModalHandle>(null);
  const scrollRef = useRef<ScrollHandle>(null);
  const [isOpen, setIsOpen] = useState(true);
  const [limitedMemberModal, checkMember] = useLimitedMemberInfoModal();

  const viewerProfileId = getViewerProfile(session)?.id;
  const commentCount = getWorkCommentCount(work, { includeCaption: true, viewerProfileId });
  const mayComment = canMemberPerformAction(session, 'comment');
  // Where nobody has said anything, the member came to write.
  const [ownMode] = useState<AddCommentMode | null>(commentCount === 0 ? 'text' : null);

  const [commentsReq, commentsReqActions, refreshComments] = useWorkComments(work.slug);
  const { commentBar, onReply, ...barState } = useCommentBar({
    work,
    commentsReq,
    commentsReqActions,
    scrollRef,
    addCommentMode: mayComment ? (addCommentMode ?? ownMode) : null,
    showInPortal: mayComment,
    editable: mayComment,
  });

  const ifAllowed = (onSuccess?: () => void) => {
    checkMember({ source: 'comment', onSuccess, opts: { redirectIfLoggedOut: true } });
  };

  return (
    <>
      <ContentModal
        accessibilityLabel={t('showComments')}
        backgroundComponent={SheetBackground}
        closeOnNav={!isScreenPortal}
        footer={<View style={{ height: COMMENT_BAR_HEIGHT + bottom }} />}
        header={
          <CommentsModalHeader
            commentCount={commentCount}
            onClose={() => sheetRef.current?.dismiss()}
            onShowCredits={() => onShowCredits(work)}
            work={work}
          />
        }
        onAnimate={(_from, to) => setIsOpen(to === 0)}
        onClose={onClose}
        ref={sheetRef}
        scrollRef={scrollRef}
        topSnapPoint="80%"
      >
        <View style={styles.comments}>
          <Comments
            {...barState}
            commentsReq={commentsReq}
            commentsReqActions={commentsReqActions}
            includeCaption
            onReply={(comment) => ifAllowed(() => onReply(comment))}
            refreshComments={refreshComments}
            work={work}
          />
          {barState.commentBarFocused ? <View style={styles.keyboardRoom} /> : null}
        </View>
      </ContentModal>
      {showAddComment && isOpen && canAddComment(session, work) ? (
        mayComment ? (
          commentBar
        ) : (
          <ModalPortal>
            <View style={styles.lockedBarArea}>
              <View>
                <View aria-hidden style={[styles.lockedBar, { paddingBottom: bottom }]}>
                  {commentBar}
                </View>
                <Pressable
                  accessibilityLabel={t('addComment')}
                  accessibilityRole="button"
                  onPress={() => ifAllowed()}
                  style={StyleSheet.absoluteFill}
                />
              </View>
            </View>
          </ModalPortal>
        )
      ) : null}
      {limitedMemberModal}
    </>
  );
}

const SheetBackground = createCustomSheetBackgroundComponent({
  aboveContent: <View style={{ flex: 1, borderRadius: 40, backgroundColor: 'rgba(0, 0, 0, 0.8)' }} />,
  aboveContentHeight: CREDITS_HEIGHT,
});

const styles = StyleSheet.create({
  comments: { paddingTop: 5, paddingHorizontal: 15, paddingBottom: 25 },
  keyboardRoom: { height: KEYBOARD_ROOM },
  lockedBarArea: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  lockedBar: { backgroundColor: lightColors.bg, pointerEvents: 'none' },
});
