import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getOwn } from '@/core/store/keyedRecord';
import { useStoreStateSelector } from '@/core/store/store';
import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { getCleanName } from '@/domain/profile/profileNames';
import type { Work } from '@/domain/works/work';
import { Headshot } from '@/features/people/headshot/Headshot';
import type { FollowingFeedEntry } from '@/features/photos/sources/followingFeedWorks';
import { getContentCategoryRoute, getProfileRoute } from '@/navigation/routeHelpers';
import { NewIcon } from '@/ui/icons/NewIcon';
import { ThrowbackIcon } from '@/ui/icons/ThrowbackIcon';
import { TrendingIcon } from '@/ui/icons/TrendingIcon';
import { TextLink } from '@/ui/navigation/Link';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export const FOLLOWING_CAPTION_HEIGHT = 50;

const CATEGORY_REASONS = {
  trendingWorkFromCategory: { icon: TrendingIcon, size: 12, text: 'Trending' },
  newWorkFromCategory: { icon: NewIcon, size: 14, text: 'New' },
  throwbackWorkFromCategory: { icon: ThrowbackIcon, size: 13, text: 'Throwback' },
} as const;

interface FollowingWorkCaptionProps {
  readonly collectionId: string;
  readonly work: Work;
  readonly top: number;
}

/** Says below a work why it is in the member's feed. It reads its entry itself, so that new pages draw it no more. */
export function FollowingWorkCaption({ collectionId, work, top }: FollowingWorkCaptionProps) {
  const entry = useStoreStateSelector((state) =>
    getOwn(getOwn(state.workCollectionsById, collectionId)?.entriesBySlug, work.slug),
  ) as FollowingFeedEntry | null | undefined;
  const { colors, isDesktop } = useTheme();
  const age = useAsTimePasses(() => timeAgo({ date: work.dateMadePublic ?? work.dateCreated, suffix: '' }));
  const reason = entry && getReason(entry);
  if (!reason) return null;

  return (
    <View style={[styles.strip, { top }]}>
      <View style={[styles.badge, { backgroundColor: colors.panel2 }]}>{reason.badge}</View>
      <Text color={colors.fg} numberOfLines={1} size={isDesktop ? 13 : 12} style={styles.line}>
        {reason.source}
        {` · ${reason.text}`}
        <Text color={colors.muted}>{` · ${age}`}</Text>
      </Text>
    </View>
  );
}

interface Reason {
  readonly badge: ReactNode;
  readonly source: ReactNode;
  readonly text: string;
}

function getReason(entry: FollowingFeedEntry): Reason | null {
  if (entry.type === 'newWorkFromProfile') {
    const { profile, editorialCount, postCount } = entry;
    const count = editorialCount || postCount || 1;
    return {
      badge: <Headshot profile={profile} size={30} />,
      source: (
        <TextLink {...getProfileRoute(profile.slug)} weight={600}>
          {getCleanName(profile.fullName, profile.defaultSpecialtyName)}
        </TextLink>
      ),
      text: t('newPhotoCount', { count }),
    };
  }
  if (!Object.hasOwn(CATEGORY_REASONS, entry.type) || !entry.categorySlug) return null;
  const { icon: Icon, size, text } = CATEGORY_REASONS[entry.type];
  return {
    badge: <Icon color={darkColors.fg} size={size} />,
    source: (
      <TextLink {...getContentCategoryRoute({ slug: entry.categorySlug })} weight={600}>
        {getContentCategoryTitleFromSlug(entry.categorySlug)}
      </TextLink>
    ),
    text,
  };
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    right: 0,
    left: 0,
    height: FOLLOWING_CAPTION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 4,
    overflow: 'hidden',
  },
  badge: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    overflow: 'hidden',
  },
  line: { flex: 1 },
});
