import { StyleSheet, View } from 'react-native';

import type { Session } from '@/core/session/session';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { t, type TextKey } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { canLoveWork, canViewPrivateProfileInfo, canViewProfileContent } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isProfileOwner } from '@/domain/profile/profileRules';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import { useProfilesFollowed } from '@/features/network/useProfilesFollowed';
import { FilterBarWrapper } from '@/ui/controls/FilterBarWrapper';
import { FilterPill } from '@/ui/controls/FilterPill';
import { FilterPillGroup } from '@/ui/controls/FilterPillGroup';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { useTheme } from '@/ui/theme/themes';

import { SensitiveContentPolicyBanner } from './SensitiveContentPolicyBanner';
import { useContentCategoriesForProfileFetcher } from './useContentCategoriesForProfileFetcher';

interface ProfileDetailTabNavProps {
  readonly session: Session;
  readonly profile: Profile;
  readonly selectedTab: ProfileWorkType;
  readonly selectedCategorySlug: string | null;
  /** Before the first pill: the bar itself is as wide as the page. */
  readonly paddingLeft?: number;
  readonly onSelectTab: (tab: ProfileWorkType) => void;
  /** Null clears the filter. */
  readonly onSelectCategory: (slug: string | null) => void;
}

/** Chooses which of a profile's works show. */
export function ProfileDetailTabNav(props: ProfileDetailTabNavProps) {
  const { session, profile, selectedTab, selectedCategorySlug, onSelectTab, onSelectCategory } = props;
  const { colors } = useTheme();
  const isOwner = isProfileOwner(profile, session);
  const { followedSet } = useProfilesFollowed(profile);
  const isViewable = canViewProfileContent({
    isOwner,
    viewerSession: session,
    profile,
    followed: followedSet[profile.id] ?? null,
  });

  const select = (tab: ProfileWorkType) => {
    const { profileType, securityLevel, defaultSpecialtyName: specialtyName } = profile;
    void trackEvent(session, {
      type: 'selectedProfileTab',
      data: { profileType, securityLevel, specialtyName },
    });
    onSelectTab(tab);
  };

  return (
    <>
      <ScrollView
        contentContainerStyle={{ paddingLeft: props.paddingLeft, paddingRight: 15 }}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
      >
        <FilterBarWrapper
          filtersActive={Boolean(selectedCategorySlug)}
          gapWidth={6}
          iconSize={10}
          onClear={() => onSelectCategory(null)}
          size={30}
        >
          {selectedCategorySlug ? (
            <>
              <GenrePill
                genre={selectedCategorySlug}
                onSelectGenre={onSelectCategory}
                profileSlug={profile.slug}
              />
              <View style={[styles.divider, { backgroundColor: colors.darkDivider }]} />
            </>
          ) : null}
          <FilterPillGroup bg="transparent" borderWidth={0} height={32}>
            {getTabs(session, profile).map(({ tab, label }) => (
              <FilterPill
                active={selectedTab === tab}
                height={32}
                key={tab}
                label={t(label)}
                onChange={() => select(tab)}
              />
            ))}
          </FilterPillGroup>
        </FilterBarWrapper>
      </ScrollView>
      {isOwner || !isViewable || !isSensitiveContentProhibitedPlatform() ? null : (
        <SensitiveContentPolicyBanner
          paddingLeft={props.paddingLeft || 15}
          profileSlug={profile.slug}
          selectedCategorySlug={selectedCategorySlug}
          selectedTab={selectedTab}
        />
      )}
    </>
  );
}

function getTabs(
  session: Session,
  profile: Profile,
): { readonly tab: ProfileWorkType; readonly label: TextKey }[] {
  return [
    { tab: 'hot', label: 'hot' },
    { tab: 'latest', label: 'new' },
    { tab: 'popular', label: 'top' },
    ...(canLoveWork(profile) ? [{ tab: 'loved', label: 'loved' } as const] : []),
    ...(canViewPrivateProfileInfo(session, profile) ? [{ tab: 'private', label: 'private' } as const] : []),
  ];
}

interface GenrePillProps {
  readonly profileSlug: string;
  readonly genre: string;
  readonly onSelectGenre: (slug: string) => void;
}

function GenrePill({ profileSlug, genre, onSelectGenre }: GenrePillProps) {
  const { req } = useContentCategoriesForProfileFetcher({ profileSlug, sort: 'recent' });
  const options = (req.data ?? [genre]).map((value) => ({
    value,
    label: getContentCategoryTitleFromSlug(value),
  }));
  return (
    <FilterPill
      active
      height={30}
      label={getContentCategoryTitleFromSlug(genre)}
      onChange={onSelectGenre}
      options={options}
      value={genre}
    />
  );
}

const styles = StyleSheet.create({
  bar: { height: 45, flexGrow: 0 },
  divider: { width: 1, height: 32, marginHorizontal: 10 },
});
