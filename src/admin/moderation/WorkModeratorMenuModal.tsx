import type { ComponentType, ReactNode, RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import type { SearchRow, Work } from '@/domain/works/work';
import { useToggleWorkMuted } from '@/member/staff/useToggleWorkMuted';
import { NavigationListener } from '@/navigation/router';
import { PositionedOverlay } from '@/ui/dialogs/PositionedOverlay';
import { EditIcon } from '@/ui/icons/EditIcon';
import { GenreIcon } from '@/ui/icons/GenreIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { MutedOffIcon } from '@/ui/icons/MutedOffIcon';
import { MutedOnIcon } from '@/ui/icons/MutedOnIcon';
import { palette } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminSidebarMetadata, toDate } from '../kit/AdminSidebarMetadata';
import { getFeedGenre } from './getFeedGenre';
import { toTwoDecimals } from './toTwoDecimals';
import { useWorkGenreModeration } from './useWorkGenreModeration';

const MENU_WIDTH = 260;

interface WorkModeratorMenuModalProps {
  readonly work: Work;
  /** The list that the work is shown in. */
  readonly collectionId: string | null;
  readonly triggerViewRef: RefObject<View | null>;
  /** Hears whether the feed that shows the work leaves it out. */
  readonly onCatMuteUpdated: (muted: boolean) => void;
  readonly onEdit: () => void;
  readonly onFeedInfo: () => void;
  readonly onClose: () => void;
}

/** What moderators can do about a work, right where it stands. */
export function WorkModeratorMenuModal(props: WorkModeratorMenuModalProps) {
  const { work, collectionId, triggerViewRef, onEdit, onFeedInfo, onClose } = props;
  const { colors } = useTheme();
  const toggleMuted = useToggleWorkMuted();
  const feedGenre = getFeedGenre(collectionId);
  const genreTitle = feedGenre && getContentCategoryTitleFromSlug(feedGenre);
  const genre = useWorkGenreModeration({
    slug: work.slug,
    feedGenre,
    onCatMuteUpdated: props.onCatMuteUpdated,
  });
  const select = (action: () => void) => () => {
    onClose();
    action();
  };

  return (
    <PositionedOverlay
      contentWidth={MENU_WIDTH}
      onClose={onClose}
      positionX="right"
      positionY="top"
      triggerViewRef={triggerViewRef}
    >
      <NavigationListener onNav={onClose} />
      <View style={[styles.menu, { backgroundColor: colors.panel1 }]}>
        {genreTitle ? (
          <Facts heading={genreTitle}>
            <AdminSidebarMetadata
              fields={[
                { label: t('show'), value: genre.feedEntry ? toDate(genre.feedEntry.showDate) : '—' },
                { label: t('workPosted'), value: toDate(work.dateMadePublic) },
                { label: t('workUploaded'), value: toDate(work.dateCreated) },
              ]}
              labelAlign="right"
            />
          </Facts>
        ) : null}
        {work.searchRow ? (
          <Facts heading={t('searchResultInfo')}>
            <AdminSidebarMetadata
              fields={getSearchFields(work.searchRow)}
              labelAlign="right"
              labelStyle={{ width: 100 }}
            />
          </Facts>
        ) : null}
        <MenuItem icon={InfoCircleOutlineIcon} onPress={select(onFeedInfo)}>
          {t('feedInfo')}
        </MenuItem>
        <MenuItem icon={EditIcon} onPress={select(onEdit)}>
          {t('editThisPhoto')}
        </MenuItem>
        <MenuItem icon={GenreIcon} onPress={() => void genre.toggleAi()}>
          {t(genre.isAi ? 'unmarkAi' : 'markAi')}
        </MenuItem>
        {feedGenre ? (
          <MenuItem
            icon={genre.isMuted ? MutedOnIcon : MutedOffIcon}
            onPress={select(() => genre.toggleMuted(feedGenre))}
          >
            {t(genre.isMuted ? 'unmuteInFeed' : 'muteInFeed', { genre: genreTitle })}
          </MenuItem>
        ) : null}
        <MenuItem
          icon={work.muted ? AllMutedOnIcon : AllMutedOffIcon}
          onPress={select(() => void toggleMuted(work))}
        >
          {t(work.muted ? 'unmuteInAllFeeds' : 'muteInAllFeeds')}
        </MenuItem>
      </View>
    </PositionedOverlay>
  );
}

export function getSearchFields({ distance, normDistance, normLoveCount }: SearchRow) {
  return [
    { label: t('searchDistance'), value: toTwoDecimals(distance) },
    { label: t('normDistance'), value: toTwoDecimals(normDistance) },
    { label: t('normLoves'), value: toTwoDecimals(normLoveCount) },
  ];
}

const AllMutedOnIcon = ({ size }: IconProps) => <MutedOnIcon color={palette.pink[500]} size={size} />;
const AllMutedOffIcon = ({ size }: IconProps) => <MutedOffIcon color={palette.pink[500]} size={size} />;

function Facts({ heading, children }: { readonly heading: string; readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.facts, { borderBottomColor: colors.divider }]}>
      <Text color={colors.slightlyMuted} weight={500}>
        {heading}
      </Text>
      {children}
    </View>
  );
}

interface MenuItemProps {
  readonly icon: ComponentType<IconProps>;
  readonly onPress: () => void;
  readonly children: string;
}

function MenuItem({ icon: Icon, onPress, children }: MenuItemProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      <Text align="right" size={16} style={styles.label}>
        {children}
      </Text>
      <View style={styles.icon}>
        <Icon color={colors.semiMuted} size={16} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  menu: { width: MENU_WIDTH, padding: 10, borderRadius: 10 },
  facts: { gap: 8, marginBottom: 8, padding: 10, borderBottomWidth: 1 },
  item: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  label: { flex: 1 },
  icon: { width: 24, marginLeft: 10, alignItems: 'center' },
  pressed: { opacity: 0.6 },
});
