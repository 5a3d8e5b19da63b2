import { StyleSheet, View } from 'react-native';

import { CallForWorkLink } from '@/app/CallForWorkLink';
import { apiPath } from '@/core/apiPath';
import { useApiClient } from '@/core/AppContext';
import { copyKeyedRecord, getOwn } from '@/core/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store';
import { useSensitiveContentContext } from '@/domain/sensitiveContent/SensitiveContentProvider';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { HeroCard } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { EmbedWrapper } from './EmbedWrapper';
import { useMissingRecord } from './useMissingRecord';
import { useOnPressLink } from './useOnPressLink';

interface CallForWorkLinkEmbedProps {
  readonly orgSlug: string;
  readonly catSlug: string;
}

/** A call with its cover and its publisher. */
export function CallForWorkLinkEmbed({ orgSlug, catSlug }: CallForWorkLinkEmbedProps) {
  const apiClient = useApiClient();
  const store = useStore();
  const { colors } = useTheme();
  const { alwaysShowSensitive } = useSensitiveContentContext();
  const onPressLink = useOnPressLink();
  const key = `${orgSlug}/${catSlug}`;
  const call = useStoreStateSelector((state) => getOwn(state.submissionCategoriesBySlugs, key));
  const error = useMissingRecord(!call, async () => {
    const path = apiPath`/v2/profiles/${orgSlug}/submission-categories/${catSlug}`;
    const loaded = await apiClient.getRequiredRecord<SubmissionCategory>(path, 'submissionCategory');
    store.setState((state) => {
      const submissionCategoriesBySlugs = copyKeyedRecord(state.submissionCategoriesBySlugs);
      submissionCategoriesBySlugs[key] = loaded;
      return { submissionCategoriesBySlugs };
    });
  });
  const isCovered = call?.heroHasSensitiveContent && !alwaysShowSensitive;

  return (
    <EmbedWrapper error={error} height={150} width={200}>
      {call ? (
        <CallForWorkLink
          accessibilityLabel={call.title}
          catSlug={catSlug}
          groupId="embed"
          onPress={onPressLink}
          orgSlug={orgSlug}
          style={styles.card}
        >
          <HeroCard
            aspectRatio={1.75}
            borderRadius={8}
            heroUuid={isCovered ? null : call.heroUuid}
            shadeHeight={60}
            shadeOpacity={0.8}
            size="small"
          >
            <View style={styles.publisher}>
              <Text color={colors.fg} numberOfLines={1} size={12} weight={600}>
                {call.owner.fullName}
              </Text>
            </View>
          </HeroCard>
          <View style={styles.title}>
            <Text color={colors.fg} numberOfLines={1} size={12} weight={500}>
              {call.title}
            </Text>
          </View>
        </CallForWorkLink>
      ) : null}
    </EmbedWrapper>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  publisher: { flex: 1, justifyContent: 'flex-end', padding: 8 },
  title: { flex: 1, justifyContent: 'center', paddingHorizontal: 8 },
});
