import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { REACTION_LOVE } from '@/core/vocabulary/enums';
import type { Comment, CommentReaction } from '@/domain/works/comment';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { getToggleState } from '@/ui/controls/toggleState';
import { LoveFilledIcon } from '@/ui/icons/LoveFilledIcon';
import { LoveOutlineIcon } from '@/ui/icons/LoveOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CommentActionsProps {
  readonly comment: Comment;
  /** A caption is loved and answered at its work. */
  readonly isCaption?: boolean;
  readonly onReply: () => void;
  readonly onReact: (comment: Comment, reaction: CommentReaction | null) => void;
}

/** What a member can do with a comment, how old it is, and how many like it. */
export function CommentActions({ comment, isCaption, onReply, onReact }: CommentActionsProps) {
  const { colors } = useTheme();
  const { fullName } = comment.profile;
  const age = useAsTimePasses(() => timeAgo({ date: comment.dateCreated, suffix: '' }));
  const [limitedMemberModal, checkMember] = useLimitedMemberInfoModal();
  // What was pressed here, which the list may not know yet.
  const [choice, setChoice] = useState<boolean | null>(null);
  const wasLiked = Boolean(comment.viewer?.reaction);
  const isLiked = choice ?? wasLiked;
  const likeCount = (comment.reactionCounts?.love ?? 0) + Number(isLiked) - Number(wasLiked);

  const toggleLike = () => {
    setChoice(!isLiked);
    onReact(comment, isLiked ? null : REACTION_LOVE);
  };
  const like = () =>
    checkMember({ source: 'commentReact', onSuccess: toggleLike, opts: { redirectIfLoggedOut: true } });

  const HeartIcon = isLiked ? LoveFilledIcon : LoveOutlineIcon;
  const label = { color: colors.semiMuted, size: 12, weight: 500 } as const;
  return (
    <View style={styles.row}>
      {isCaption ? null : (
        <>
          <Pressable
            accessibilityLabel={`${t('like')}: ${fullName}`}
            accessibilityRole="button"
            {...getToggleState(isLiked)}
            hitSlop={HIT_SLOP}
            onPress={like}
            style={styles.button}
          >
            <HeartIcon color={isLiked ? colors.loved : colors.semiMuted} size={16} />
            <Text {...label}>{t('like')}</Text>
          </Pressable>
          <Pressable
            accessibilityLabel={`${t('reply')}: ${fullName}`}
            accessibilityRole="button"
            hitSlop={HIT_SLOP}
            onPress={onReply}
            style={styles.button}
          >
            <Text {...label}>{t('reply')}</Text>
          </Pressable>
        </>
      )}
      <Text color={colors.mutedText} size={12}>
        {age}
      </Text>
      {likeCount ? (
        <View accessibilityLabel={t('commentLikes', { count: likeCount })} accessible style={styles.count}>
          <Text color={colors.semiMuted} size={12} weight={500}>
            {likeCount}
          </Text>
          <LoveFilledIcon color={colors.loved} size={12} />
        </View>
      ) : null}
      {limitedMemberModal}
    </View>
  );
}

/** As far as the next comment. */
const HIT_SLOP = { bottom: 12, left: 7, right: 7 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, minHeight: 32, paddingHorizontal: 10 },
  button: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 3, marginLeft: 'auto' },
});
