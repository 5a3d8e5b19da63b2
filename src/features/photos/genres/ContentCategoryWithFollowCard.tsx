import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import type { Work } from '@/domain/works/work';
import { FollowCheckButton } from '@/features/people/FollowCheckButton';
import type { ButtonStyle } from '@/ui/controls/SimpleButton';
import { getToggleState } from '@/ui/controls/toggleState';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { HeroCard } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText, useTextScale } from '@/ui/theme/useTextScale';

interface ContentCategoryWithFollowCardProps {
  readonly slug: string;
  readonly heroWork?: Work | null;
  readonly postsPerMonth?: number | null;
  readonly followed: boolean;
  readonly buttonStyle?: ButtonStyle;
  readonly onFollow: (slug: string) => void;
  readonly onUnfollow: (slug: string) => void;
  /** Picks the genre; without it, the whole card follows and unfollows. */
  readonly onSelect?: (slug: string) => void;
}

/** A genre with a picture from it, how busy it is, and its follow button. */
export const ContentCategoryWithFollowCard = memo(function ContentCategoryWithFollowCard(
  props: ContentCategoryWithFollowCardProps,
) {
  const { slug, heroWork, postsPerMonth, followed, buttonStyle, onFollow, onUnfollow, onSelect } = props;
  const { colors } = useTheme();
  const title = getContentCategoryTitleFromSlug(slug);
  const toggle = followed ? onUnfollow : onFollow;
  const textScale = useTextScale();
  const isBelow = useHasLargeText();

  return (
    <View>
      <Pressable
        accessibilityRole="button"
        {...(!onSelect && getToggleState(followed))}
        onPress={() => (onSelect ?? toggle)(slug)}
        style={({ pressed }) => [styles.card, pressed && { backgroundColor: colors.panel1 }]}
      >
        <View style={styles.picture}>
          <View style={[styles.thumbnail, { backgroundColor: colors.panel1 }]}>
            {heroWork ? (
              <HeroCard
                aspectRatio={0.75}
                borderRadius={0}
                shadeOpacity={0}
                size="verySmall"
                work={heroWork}
              />
            ) : null}
          </View>
        </View>
        <View style={[styles.words, !isBelow && styles.besideButton]}>
          <View style={styles.title}>
            <Text lineHeight={1.1} size={16} style={styles.name} weight={600}>
              {title}
            </Text>
            {onSelect ? <ChevronRightIcon color={colors.fg} size={10} /> : null}
          </View>
          <Text color={colors.muted} size={12}>
            {postsPerMonth ? t('postsPerMonth', { posts: formatCount(postsPerMonth) }) : ' '}
          </Text>
        </View>
      </Pressable>
      <View style={isBelow ? [styles.buttonBelow, { width: BUTTON_WIDTH * textScale }] : styles.button}>
        <FollowCheckButton
          followed={followed}
          name={title}
          onFollow={() => onFollow(slug)}
          onUnfollow={() => onUnfollow(slug)}
          style={buttonStyle}
        />
      </View>
    </View>
  );
});

const PICTURE_WIDTH = 52;
const BUTTON_WIDTH = 110;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderRadius: 10 },
  picture: { width: PICTURE_WIDTH },
  thumbnail: { width: 38, height: 50, borderRadius: 4, overflow: 'hidden' },
  words: { flex: 1, minHeight: 50, justifyContent: 'center', gap: 4 },
  besideButton: { paddingRight: BUTTON_WIDTH },
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
  button: { position: 'absolute', top: 8, right: 0, width: BUTTON_WIDTH },
  buttonBelow: { paddingTop: 6, marginLeft: PICTURE_WIDTH },
});
