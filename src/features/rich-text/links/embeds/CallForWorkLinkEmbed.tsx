import { StyleSheet, View } from 'react-native';

import { apiPath } from '@/core/api/apiPath';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { CallForWorkCard } from '@/features/calls/card/CallForWorkCard';

import { EmbedWrapper } from './EmbedWrapper';
import { useOnPressLink } from './useOnPressLink';

interface CallForWorkLinkEmbedProps {
  readonly orgSlug: string;
  readonly catSlug: string;
}

const getPath = (orgSlug: string, catSlug: string) =>
  apiPath`/v2/profiles/${orgSlug}/submission-categories/${catSlug}`;

export function CallForWorkLinkEmbed({ orgSlug, catSlug }: CallForWorkLinkEmbedProps) {
  const onPressLink = useOnPressLink();
  const { data: call, error } = useStoredFetcher({
    subject: `${orgSlug}/${catSlug}`,
    revalidate: false,
    read: ({ submissionCategoriesBySlugs }, key) => getOwn(submissionCategoriesBySlugs, key),
    async load(apiClient, key) {
      const path = getPath(orgSlug, catSlug);
      const loaded = await apiClient.getRequiredRecord<SubmissionCategory>(path, 'submissionCategory');
      return (state) => {
        const submissionCategoriesBySlugs = copyKeyedRecord(state.submissionCategoriesBySlugs);
        submissionCategoriesBySlugs[key] = loaded;
        return { submissionCategoriesBySlugs };
      };
    },
  });

  return (
    <EmbedWrapper error={error} height={150} width={200}>
      {call ? (
        <View style={styles.card}>
          <CallForWorkCard
            aspectRatio={1.75}
            category={call}
            groupId="embed"
            onPress={onPressLink}
            showTitle
          />
        </View>
      ) : null}
    </EmbedWrapper>
  );
}

const styles = StyleSheet.create({ card: { padding: 8 } });
