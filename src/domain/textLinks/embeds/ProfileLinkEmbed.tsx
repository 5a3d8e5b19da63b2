import { StyleSheet, View } from 'react-native';

import { ProfileLink } from '@/app/ProfileLink';
import { useApiClient } from '@/core/AppContext';
import { getOwn } from '@/core/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store';
import { getCleanName } from '@/domain/profileNames';
import { getShortSpecialty } from '@/domain/specialties';
import { getProfileWorksCollectionId } from '@/features/feed/sources/profileWorkCollection';
import { useWorkCollectionFetcher } from '@/features/feed/useWorkCollectionFetcher';
import { Headshot } from '@/features/profile/Headshot';
import type { Profile } from '@/features/profile/profile';
import { fetchProfileDetail } from '@/features/profile/profileApi';
import { updateProfileStoreState } from '@/features/work/workStore';
import { HeroCard } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { EmbedWrapper } from './EmbedWrapper';
import { useMissingRecord } from './useMissingRecord';
import { useOnPressLink } from './useOnPressLink';

/** A profile with its best work. */
export function ProfileLinkEmbed({ slug }: { readonly slug: string }) {
  const apiClient = useApiClient();
  const store = useStore();
  const onPressLink = useOnPressLink();
  const profile = useStoreStateSelector((state) => getOwn(state.profilesBySlug, slug));
  const error = useMissingRecord(!profile, async () =>
    updateProfileStoreState(store, await fetchProfileDetail({ apiClient, slug })),
  );

  return (
    <EmbedWrapper error={error}>
      {profile ? (
        <ProfileLink accessibilityLabel={profile.fullName} onPress={onPressLink} slug={slug}>
          <ProfilePicture profile={profile} />
        </ProfileLink>
      ) : null}
    </EmbedWrapper>
  );
}

function ProfilePicture({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  const { works } = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(profile.slug),
    excludeSensitiveContent: true,
  });
  const { fullName, defaultSpecialtyName, blockStatus } = profile;

  return (
    <HeroCard
      aspectRatio={170 / 220}
      bg={colors.panel1}
      borderRadius={8}
      shadeHeight={110}
      shadeOpacity={0.8}
      size="verySmall"
      work={blockStatus ? null : works?.[0]}
    >
      <View style={styles.info}>
        <View style={styles.headshot}>
          <Headshot profile={profile} size={40} />
        </View>
        <View style={styles.names}>
          <Text color={colors.fg} numberOfLines={2} size={12} weight={600}>
            {getCleanName(fullName, defaultSpecialtyName)}
          </Text>
          <Text color={colors.semiMuted} numberOfLines={1} size={12}>
            {getShortSpecialty(defaultSpecialtyName)}
          </Text>
        </View>
      </View>
    </HeroCard>
  );
}

const styles = StyleSheet.create({
  info: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 6, padding: 8 },
  headshot: { borderRadius: 20, overflow: 'hidden' },
  names: { flex: 1 },
});
