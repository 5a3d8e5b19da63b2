import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import { distinctBy } from '@/core/lists';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import {
  type FoundProfiles,
  type ProfileSearchQuery,
  searchProfilesByName,
} from '@/domain/profile/profileSearchApi';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

import { ProfileAutocomplete, type ProfileChoice } from './ProfileAutocomplete';
import { SelectedProfileCard, SelectedProfilePlaceholder } from './SelectedProfileCard';
import { type SelectedProfileOptions, useSelectedProfile } from './useSelectedProfile';

interface ProfileSelectorProps extends SelectedProfileOptions {
  /** Finds profiles by their slug too, and shows it. */
  readonly searchBySlug?: boolean;
  readonly excludeOrgAccounts?: boolean;
  readonly autoFocus?: boolean;
  /** Null when the choice is cleared. */
  readonly onChange: (profile: Profile | null) => void;
  /** Offers the typed name as somebody new. */
  readonly onSelectNewProfile?: (fullName: string) => void;
}

const SHORTEST_SLUG = 3;

/** Chooses one profile: a card of the chosen one, above the field that finds another. */
export function ProfileSelector(props: ProfileSelectorProps) {
  const { searchBySlug = false, excludeOrgAccounts = true, onChange, onSelectNewProfile } = props;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const { req, select } = useSelectedProfile(props);
  const hasCard = Boolean(req.data) || req.loading;

  const choose = (profile: Profile | null) => {
    select(profile);
    onChange(profile);
  };
  const chooseResult = (choice: ProfileChoice) => {
    if ('id' in choice) choose(choice);
    else if (onSelectNewProfile) onSelectNewProfile(choice.fullName);
    else throw new InvariantError('Unexpected new-profile search result');
  };

  return (
    <View>
      {req.data ? (
        <SelectedProfileCard onClear={() => choose(null)} profile={req.data} />
      ) : req.loading ? (
        <SelectedProfilePlaceholder />
      ) : req.error ? (
        <NiceError colors={colors} error={req.error} />
      ) : null}
      <View style={styles.field}>
        <ProfileAutocomplete
          allowNewProfile={Boolean(onSelectNewProfile)}
          autoFocus={props.autoFocus}
          buildResults={keepOrder}
          excludeOrgAccounts={excludeOrgAccounts}
          id="rep-autocomplete"
          inputClass={hasCard && styles.belowCard}
          isCreditSearch
          onChange={chooseResult}
          placeholder={searchBySlug ? 'Enter slug or search...' : undefined}
          searchProfiles={(query) => searchProfiles(apiClient, query, { searchBySlug })}
          showInstagram={false}
          showNoResults={!onSelectNewProfile}
          showPelgra
          showSlug={searchBySlug}
        />
      </View>
    </View>
  );
}

async function searchProfiles(
  apiClient: ApiClient,
  { search, isCreditSearch }: ProfileSearchQuery,
  { searchBySlug }: { readonly searchBySlug: boolean },
): Promise<Profile[]> {
  const [slugMatch, nameMatches] = await Promise.all([
    searchBySlug && isSlugLike(search)
      ? fetchProfileDetail({ apiClient, slug: search.trim() }).catch(() => null)
      : null,
    searchProfilesByName(apiClient, { search, isCreditSearch, excludeBlocked: false }),
  ]);
  return [...(slugMatch ? [slugMatch] : []), ...nameMatches.map(({ profile }) => profile)];
}

function isSlugLike(text: string): boolean {
  return text.length >= SHORTEST_SLUG && /^\S+$/.test(text.trim());
}

/** The search has ranked its results already. */
function keepOrder({ searchProfiles: profiles }: FoundProfiles) {
  return distinctBy(profiles, ({ id }) => id).map((profile) => ({ profile, score: 0 }));
}

const styles = StyleSheet.create({
  field: { minHeight: 48 },
  belowCard: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
