import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import {
  ALL_PSUEDO_CATEGORY_SLUG,
  FOR_YOU_PSEUDO_CATEGORY_SLUG,
  getContentCategoryTitleFromSlug,
  NEW_PSEUDO_CATEGORY_SLUG,
} from '@/core/vocabulary/genres';
import { getChosenGenre } from '@/features/photos/feedRules';
import { ContentCategoryFilterPill } from '@/features/photos/genres/ContentCategoryFilterPill';
import { ContentCategoryFollowPromptModal } from '@/features/photos/genres/ContentCategoryFollowPromptModal';
import type { FeedType } from '@/navigation/paths/feedTypes';
import { getWorkSearchRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { FilterPillGroup } from '@/ui/controls/FilterPillGroup';
import { IconButton } from '@/ui/controls/IconButton';
import { getToggleState } from '@/ui/controls/toggleState';
import { GenreIcon } from '@/ui/icons/GenreIcon';
import { SearchIcon2 } from '@/ui/icons/SearchIcon2';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

const PILL_HEIGHT = 36;
const PILL_GAP = 10;
/** A pill in the group is a little smaller. */
const PILL_SLOP = { top: 5, bottom: 5 };
const SEARCH_WIDTH = 165;

/** The room that the bar takes behind the genre. */
export const useWidthAfterGenre = () => PILL_GAP + SEARCH_WIDTH * useTextScale();

interface FeedContentCategoryFilterBarProps {
  readonly feedType: FeedType;
  readonly categorySlug: string | null;
  readonly refreshWorks: () => void;
}

/** The pills that switch between the feeds. */
export function FeedContentCategoryFilterBar(props: FeedContentCategoryFilterBarProps) {
  const { feedType, categorySlug, refreshWorks } = props;
  const { colors } = useTheme();
  const { replaceParams } = useRouter();
  const [isChoosing, setIsChoosing] = useState(false);
  const genreSlug = getChosenGenre(categorySlug);
  const clearProgress = useSpring(genreSlug !== null);
  const searchWidth = SEARCH_WIDTH * useTextScale();

  return (
    <View style={styles.row}>
      <Animated.View style={{ opacity: clearProgress, pointerEvents: genreSlug ? 'auto' : 'none' }}>
        <IconButton
          aria-hidden={!genreSlug}
          bg={colors.panel2}
          box={PILL_HEIGHT}
          color={colors.offFg}
          disabled={!genreSlug}
          focusable={Boolean(genreSlug)}
          icon={XThinIcon}
          label={t('clear')}
          onPress={() => replaceParams({ type: 'popular', category: FOR_YOU_PSEUDO_CATEGORY_SLUG })}
          size={14}
        />
      </Animated.View>
      <Animated.View
        style={[
          styles.row,
          {
            transform: [
              {
                translateX: clearProgress.interpolate({
                  inputRange: [0, 1],
                  outputRange: [-PILL_HEIGHT - PILL_GAP, 0],
                }),
              },
            ],
          },
        ]}
      >
        <FeedPills categorySlug={categorySlug} feedType={feedType} />
        <Pressable
          accessibilityLabel={
            genreSlug ? `${t('genre')}: ${getContentCategoryTitleFromSlug(genreSlug)}` : undefined
          }
          accessibilityRole="button"
          aria-expanded={isChoosing}
          hitSlop={PILL_SLOP}
          onPress={() => setIsChoosing(true)}
          style={styles.genre}
        >
          <ContentCategoryFilterPill
            active={genreSlug !== null}
            showDropdownArrow
            slug={genreSlug ?? undefined}
          >
            <IconWithText icon={<GenreIcon color={colors.muted} size={14} />} text={t('genre')} />
          </ContentCategoryFilterPill>
        </Pressable>
        <Link {...getWorkSearchRoute({}, 'feed')} hitSlop={PILL_SLOP} style={{ width: searchWidth }}>
          <ContentCategoryFilterPill>
            <IconWithText icon={<SearchIcon2 color={colors.muted} size={14} />} text={t('searchPhotos')} />
          </ContentCategoryFilterPill>
        </Link>
      </Animated.View>
      {isChoosing ? (
        <ContentCategoryFollowPromptModal
          followOnly={false}
          onClose={() => {
            setIsChoosing(false);
            refreshWorks();
          }}
          onSelect={(category) => replaceParams({ type: feedType, category })}
        />
      ) : null}
    </View>
  );
}

/** The feeds that are always there. */
export function FeedPills({
  feedType,
  categorySlug,
}: Pick<FeedContentCategoryFilterBarProps, 'feedType' | 'categorySlug'>) {
  const genreSlug = getChosenGenre(categorySlug);
  const isForYou = categorySlug === FOR_YOU_PSEUDO_CATEGORY_SLUG;
  return (
    <FilterPillGroup height={PILL_HEIGHT}>
      <ForYouFilterPill active={isForYou && feedType === 'popular'} />
      <NewFilterPill active={feedType === 'latest'} genreSlug={genreSlug} />
      <AllFilterPill active={feedType === 'popular' && !isForYou} genreSlug={genreSlug} />
    </FilterPillGroup>
  );
}

interface FixedPillProps {
  readonly active: boolean;
  /** The chosen genre, which the pill keeps. */
  readonly genreSlug?: string | null;
  readonly textSize?: number;
  readonly height?: number;
}

export function ForYouFilterPill(props: FixedPillProps) {
  return (
    <FeedPill
      {...props}
      category={FOR_YOU_PSEUDO_CATEGORY_SLUG}
      slug={FOR_YOU_PSEUDO_CATEGORY_SLUG}
      type="popular"
    />
  );
}

export function NewFilterPill(props: FixedPillProps) {
  const category = props.genreSlug ?? FOR_YOU_PSEUDO_CATEGORY_SLUG;
  return <FeedPill {...props} category={category} slug={NEW_PSEUDO_CATEGORY_SLUG} type="latest" />;
}

export function AllFilterPill(props: FixedPillProps) {
  const category = props.genreSlug ?? ALL_PSUEDO_CATEGORY_SLUG;
  return <FeedPill {...props} category={category} slug={ALL_PSUEDO_CATEGORY_SLUG} type="popular" />;
}

interface FeedPillProps extends FixedPillProps {
  readonly slug: string;
  readonly type: FeedType;
  readonly category: string;
}

function FeedPill({ slug, type, category, active, textSize = 14, height = PILL_HEIGHT }: FeedPillProps) {
  const { replaceParams } = useRouter();
  return (
    <Pressable
      accessibilityRole="button"
      {...getToggleState(active)}
      hitSlop={PILL_SLOP}
      onPress={() => replaceParams({ type, category })}
    >
      <ContentCategoryFilterPill active={active} height={height} slug={slug} textSize={textSize} />
    </Pressable>
  );
}

function IconWithText({ icon, text }: { readonly icon: ReactNode; readonly text: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.iconWithText}>
      {icon}
      <Text color={colors.offFg} numberOfLines={1} size={14} weight={500}>
        {text}
      </Text>
    </View>
  );
}

/** Springs to 1 when the flag is set and back to 0 when it isn't. */
function useSpring(isOn: boolean): Animated.Value {
  const [value] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    const toValue = isOn ? 1 : 0;
    if (isReducedMotion()) {
      value.setValue(toValue);
      return undefined;
    }
    const spring = Animated.spring(value, { toValue, speed: 10, useNativeDriver: USE_NATIVE_DRIVER_IN_USE });
    spring.start();
    return () => spring.stop();
  }, [value, isOn]);
  return value;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: PILL_GAP },
  genre: { minWidth: 115 },
  iconWithText: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
