import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { PostPhotosButton } from '@/features/people/PostPhotosButton';
import { getChosenGenre } from '@/features/photos/feedRules';
import type { WorkFeedParams } from '@/features/photos/workFeedParams';
import { MobileSubnavIcons } from '@/member/news/MobileSubnavIcons';
import type { FeedType } from '@/navigation/paths/feedTypes';
import { impact } from '@/platform/haptics';
import { isReducedMotion } from '@/platform/motion';
import { FilterPill } from '@/ui/controls/FilterPill';
import { FilterAndSortIcon } from '@/ui/icons/FilterAndSortIcon';
import { ScreenTitle } from '@/ui/navigation/ScreenTitle';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CustomizeFollowingModal } from '../following/CustomizeFollowingModal';
import { FeedContentCategoryFilterBar, FeedPills, useWidthAfterGenre } from './FeedContentCategoryFilterBar';

interface FeedScreenHeaderProps {
  readonly feedType: FeedType;
  readonly categorySlugs: readonly string[];
  readonly feedParams: WorkFeedParams;
  readonly isCategoryFeedScreen: boolean;
  /** Opens the form that tunes the feed. */
  readonly onShowParams: () => void;
  readonly refreshWorks: () => void;
}

/** The feed's title, the way to the member's inbox, and the choice of feed. */
export function FeedScreenHeader(props: FeedScreenHeaderProps) {
  const { feedType, categorySlugs, feedParams, isCategoryFeedScreen, onShowParams, refreshWorks } = props;
  const { isDesktop } = useTheme();
  const showParams = () => {
    impact();
    onShowParams();
  };

  const { width } = useWindowDimensions();
  const widthAfterGenre = useWidthAfterGenre();
  const pillsRef = useRef<ScrollView>(null);
  const categorySlug = categorySlugs[0] ?? null;
  /** The genre has to be legible: nothing else says which one the feed shows. */
  const showGenre = (contentWidth: number) => {
    const end = contentWidth - widthAfterGenre;
    const x = getChosenGenre(categorySlug) ? Math.max(0, end - width) : 0;
    pillsRef.current?.scrollTo({ x, animated: !isReducedMotion() });
  };

  return (
    <View style={styles.header}>
      <View style={[styles.titleRow, isCategoryFeedScreen && styles.besideBackButton]}>
        <Pressable accessible={false} onLongPress={showParams} tabIndex={-1}>
          <ScreenTitle>{t('inspiration')}</ScreenTitle>
        </Pressable>
        <View style={styles.tools}>
          {isDesktop ? (
            <View style={styles.postButton}>
              <PostPhotosButton categorySlug={categorySlug} forProfileSlug={null} />
            </View>
          ) : null}
          <MobileSubnavIcons />
        </View>
      </View>
      <ScrollView
        contentContainerStyle={styles.pills}
        horizontal
        onContentSizeChange={showGenre}
        ref={pillsRef}
        showsHorizontalScrollIndicator={false}
        style={styles.pillRow}
      >
        {feedType === 'following' ? (
          <>
            <FeedPills categorySlug={null} feedType={feedType} />
            <CustomizePill />
          </>
        ) : (
          <FeedContentCategoryFilterBar
            categorySlug={categorySlug}
            feedType={feedType}
            key={feedParams.refreshedAt}
            refreshWorks={refreshWorks}
          />
        )}
      </ScrollView>
    </View>
  );
}

function CustomizePill() {
  const session = useSession();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <FilterPill onChange={() => setIsOpen(true)}>
        <View style={styles.customize}>
          <FilterAndSortIcon color={colors.muted} size={12} />
          <Text color={colors.offFg} size={14} weight={500}>
            {t('customize')}
          </Text>
        </View>
      </FilterPill>
      {isOpen && isLoggedIn(session) ? (
        <CustomizeFollowingModal onClose={() => setIsOpen(false)} profile={session.profile} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20, pointerEvents: 'box-none' },
  titleRow: {
    height: 50, // as on the other tabs
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 15,
    pointerEvents: 'box-none',
  },
  besideBackButton: { height: 42, paddingLeft: 45 },
  tools: { flexDirection: 'row', alignItems: 'center', gap: 15, pointerEvents: 'box-none' },
  postButton: { width: 170 },
  // Touches just above and below the pills count too, as long as they are within the row.
  pillRow: { flexGrow: 0, marginVertical: -5 },
  pills: { gap: 10, paddingVertical: 5, paddingHorizontal: 10 },
  customize: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
