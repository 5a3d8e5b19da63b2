import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';
import { fetchFollowedContentCategories } from '@/domain/works/contentCategoryApi';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface NewsletterProfileInfoProps {
  readonly profile: Profile;
  readonly showingMobile: boolean;
  readonly onToggleMobile: () => void;
}

/** What the newsletter knows of the member: the trade, the city and the genres that they follow. */
export function NewsletterProfileInfo(props: NewsletterProfileInfoProps) {
  const { profile, showingMobile, onToggleMobile } = props;
  const { slug, fullName, defaultSpecialtyName, cityName } = profile;
  const { colors, isMobile } = useTheme();
  const { data: genres, error } = useFetcher(fetchFollowedGenres, { slug }).req;
  useEffect(() => {
    if (error) console.log('Failed to load the followed genres', error);
  }, [error]);

  return (
    <View style={[styles.info, { borderBottomColor: colors.divider }]}>
      <View style={styles.text}>
        <Text>
          <Text weight={700}>{fullName}</Text>
          <Text color={colors.semiMuted}>
            {` · ${defaultSpecialtyName} · ${cityName || t('missingCity')}`}
          </Text>
        </Text>
        {genres ? <FollowedGenres genres={genres} /> : null}
      </View>
      {isMobile ? null : (
        <View style={styles.button}>
          <SimpleButton
            accessibilityLabel={t('phoneWidth')}
            bg={showingMobile ? colors.invertedBg : undefined}
            height={40}
            onPress={onToggleMobile}
            style={showingMobile ? 'filled' : 'outline'}
          >
            📱
          </SimpleButton>
        </View>
      )}
    </View>
  );
}

function FollowedGenres({ genres }: { readonly genres: readonly string[] }) {
  const { colors } = useTheme();
  if (genres.length === 0) return <Text color={colors.semiMuted}>{t('noFollowedGenres')}</Text>;
  return (
    <Text>
      {t('following')}: <Text color={colors.semiMuted}>{genres.join(', ')}</Text>
    </Text>
  );
}

async function fetchFollowedGenres(apiClient: ApiClient, { slug }: ProfileSlug): Promise<string[]> {
  const genres = await fetchFollowedContentCategories(apiClient, { forProfileSlug: slug, limit: 100 });
  return genres.map(({ contentCategory }) => getContentCategoryTitleFromSlug(contentCategory.slug));
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', gap: 12, minHeight: 80, padding: 15, borderBottomWidth: 1 },
  text: { flex: 1, justifyContent: 'center', gap: 6 },
  button: { width: 60, justifyContent: 'center' },
});
