import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProfileSearchResult } from '@/features/people/search/ProfileSearchResult';
import { CityPinIcon } from '@/ui/icons/CityPinIcon';
import { GenreIcon } from '@/ui/icons/GenreIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { PeopleFilledIcon } from '@/ui/icons/PeopleFilledIcon';
import { PhotosIcon } from '@/ui/icons/PhotosIcon';
import { SearchIcon2 } from '@/ui/icons/SearchIcon2';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getTextLabelFromResult, type OmniSearchResult } from './omniSearchResults';

const ICONS: Readonly<Record<string, ComponentType<IconProps>>> = {
  city: CityPinIcon,
  genre: GenreIcon,
  member: PeopleFilledIcon,
  members: PeopleFilledIcon,
  works: PhotosIcon,
};

export function SearchResultItem({ result }: { readonly result: OmniSearchResult }) {
  const { colors } = useTheme();
  const profile =
    result.type === 'member' ? result.profile : result.type === 'history' ? result.entry.profile : null;
  if (profile) {
    return (
      <View style={styles.row}>
        <ProfileSearchResult colors={colors} profile={profile} />
      </View>
    );
  }

  const Icon = ICONS[result.type === 'history' ? result.entry.searchType : result.type] ?? SearchIcon2;
  const leadsToAll = result.type === 'members' || result.type === 'works';
  return (
    <View style={[styles.row, styles.labelled]}>
      <View style={[styles.badge, { backgroundColor: leadsToAll ? colors.invertedBg : colors.panel2 }]}>
        <Icon color={leadsToAll ? colors.invertedFg : colors.fg} size={20} />
      </View>
      <Text numberOfLines={2} size={14} style={styles.label} weight={500}>
        {getTextLabelFromResult(result)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, justifyContent: 'center', paddingVertical: 4, paddingHorizontal: 8 },
  labelled: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 10 },
  badge: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1 },
});
