import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { type Store, useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { WorkFeedHorizontal } from '@/features/photos/rows/WorkFeedHorizontal';
import { getAddWorkRoute, getWorkDetailRoute } from '@/navigation/routeHelpers';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';

import { fetchCombinedWorksForProfiles } from './fetchCombinedWorksForProfiles';

const PAST_WORK_HEIGHT = 110;

interface SubmissionTeamPastWorkProps {
  readonly submissionId: number;
  /** Whose works are among them, for a submitter who acts for an organisation. */
  readonly submitterOrg: Pick<Profile, 'slug'> | null;
  readonly aggCredits: readonly AggregatedCredit[];
}

/** What the people behind a submission have made before. */
export function SubmissionTeamPastWork({
  submissionId,
  submitterOrg,
  aggCredits,
}: SubmissionTeamPastWorkProps) {
  const store = useStore();
  const [slugs] = useState(() => {
    const team = aggCredits.map(({ creditedProfile }) => creditedProfile.slug);
    return submitterOrg?.slug ? [...team, submitterOrg.slug] : team;
  });
  const { req, refresh } = useFetcher(fetchTeamWorks, { store, slugs });
  const collectionId = `submission/${submissionId}/team`;

  return (
    <LoadingContent
      onRetry={refresh}
      req={{ ...req, error: req.loading ? null : req.error }}
      style={styles.strip}
    >
      {(works) =>
        works.length > 0 ? (
          <WorkFeedHorizontal
            align="left"
            collectionId={collectionId}
            getWorkDetailRoute={({ slug }) =>
              getWorkDetailRoute(slug, 'standalone-work-detail', { collectionId })
            }
            showLove={false}
            workHeight={PAST_WORK_HEIGHT}
            works={works}
          />
        ) : (
          <NoPastWork />
        )
      }
    </LoadingContent>
  );
}

const fetchTeamWorks = (
  apiClient: ApiClient,
  team: { readonly store: Store; readonly slugs: readonly string[] },
) => fetchCombinedWorksForProfiles({ apiClient, ...team, type: 'hot', offset: 0, limit: 15 });

function NoPastWork() {
  return (
    <View style={styles.empty}>
      <Text center size={12}>
        {t('noPublicWorkByTeam')}
      </Text>
      <View style={styles.button}>
        <ButtonLink
          {...getAddWorkRoute({ source: 'submissionTeamPastWork' })}
          buttonStyle="outline"
          height={32}
          textSize={12}
        >
          {t('addPhotos')}
        </ButtonLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: PAST_WORK_HEIGHT, justifyContent: 'center' },
  empty: { alignItems: 'center', gap: 10 },
  button: { width: 120 },
});
