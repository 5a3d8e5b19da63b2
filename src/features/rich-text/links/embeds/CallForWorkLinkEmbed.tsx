import { StyleSheet, View } from 'react-native';

import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { CallForWorkCard } from '@/features/calls/card/CallForWorkCard';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';

import { EmbedWrapper } from './EmbedWrapper';
import { useMissingRecord } from './useMissingRecord';
import { useOnPressLink } from './useOnPressLink';

interface CallForWorkLinkEmbedProps {
  readonly orgSlug: string;
  readonly catSlug: string;
}

export function CallForWorkLinkEmbed({ orgSlug, catSlug }: CallForWorkLinkEmbedProps) {
  const apiClient = useApiClient();
  const store = useStore();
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
