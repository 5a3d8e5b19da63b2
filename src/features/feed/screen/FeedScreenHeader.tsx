import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { MobileSubnavIcons } from '@/app/chrome/MobileSubnavIcons';
import { isLoggedIn } from '@/core/session';
import { useSession } from '@/core/SessionProvider';
import { t } from '@/core/translations';
import { PostPhotosButton } from '@/features/profile/PostPhotosButton';
import { impact } from '@/platform/haptics';
import { FilterPill } from '@/ui/controls/FilterPill';
import { FilterAndSortIcon } from '@/ui/icons/FilterAndSortIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { FeedType } from '../feedTypes';
import { CustomizeFollowingModal } from '../following/CustomizeFollowingModal';
import type { WorkFeedParams } from '../workFeedParams';
import { FeedContentCategoryFilterBar } from './FeedContentCategoryFilterBar';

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

  return (
    <View style={styles.header}>
      <View style={[styles.titleRow, isCategoryFeedScreen && styles.besideBackButton]}>
        <Pressable onLongPress={showParams}>
          <Text accessibilityRole="header" numberOfLines={1} size={24} weight={600}>
            {t('inspiration')}
          </Text>
        </Pressable>
        {isDesktop ? (
          <View style={styles.postButton}>
            <PostPhotosButton categorySlug={categorySlugs[0] ?? null} forProfileSlug={null} />
          </View>
        ) : (
          <MobileSubnavIcons />
        )}
      </View>
      <ScrollView
        contentContainerStyle={styles.pills}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.pillRow}
      >
        {feedType === 'following' ? (
          <CustomizePill />
        ) : (
          <FeedContentCategoryFilterBar
            categorySlug={categorySlugs[0] ?? null}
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
    height: 42, // in line with the back button
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 20,
    paddingRight: 10,
    pointerEvents: 'box-none',
  },
  besideBackButton: { paddingLeft: 50 },
  postButton: { width: 170 },
  pillRow: { flexGrow: 0 },
  pills: { paddingHorizontal: 20 },
  customize: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
