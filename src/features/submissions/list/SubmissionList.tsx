import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionListParams } from '@/domain/submissions/parseSubmissionListParams';
import { useNavDimensions } from '@/navigation/navDimensions';
import { EmptyTab } from '@/ui/lists/EmptyTab';
import { NoResults } from '@/ui/lists/NoResults';
import { PagedList } from '@/ui/lists/PagedList';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { PullToRefresh } from '@/ui/scrolling/PullToRefresh';

import { SubmissionListFilters } from './SubmissionListFilters';
import { SubmissionListItem, type SubmissionListItemProps } from './SubmissionListItem';
import { findPlace, useSubmissionListFetcher } from './useSubmissionListFetcher';

export interface SubmissionListHandle {
  /** Loads the list again from its start. */
  readonly refresh: () => void;
  /** Loads the part of the list around one submission, which may have left it. */
  readonly refreshSubmission: (submissionId: number) => void;
}

interface SubmissionListProps
  extends
    SubmissionListParams,
    Pick<SubmissionListItemProps, 'viewerSession' | 'profile' | 'getSubmissionRoute'> {
  readonly ref?: Ref<SubmissionListHandle>;
  readonly selectedSubmissionId?: number | null;
  /** Stands above the filters. */
  readonly header?: ReactNode;
  /** Asked to show another part of the list. */
  readonly onChangeListParams: (params: SubmissionListParams) => void;
}

/** What a profile submitted, the latest news first. */
export function SubmissionList(props: SubmissionListProps) {
  const { ref, viewerSession, profile, selectedSubmissionId, header, getSubmissionRoute } = props;
  const { search, status, archived, onChangeListParams } = props;
  const { insets, bottomNavHeight } = useNavDimensions();
  const params = { search, status, archived };
  const list = useSubmissionListFetcher({
    ...params,
    slug: profile.slug,
    viewerId: viewerSession.profile.id,
  });
  const refresh = () => list.refresh();

  useImperativeHandle(ref, () => ({
    refresh,
    refreshSubmission(submissionId) {
      const place = findPlace(list.req.data, submissionId);
      if (place !== null) void list.refresh(Math.max(0, place - 1));
    },
  }));

  return (
    <PagedList
      ListHeaderComponent={
        <View style={styles.header}>
          {header ?? <View style={styles.space} />}
          <SubmissionListFilters onChangeParams={onChangeListParams} params={params} />
        </View>
      }
      contentContainerStyle={{ paddingBottom: bottomNavHeight + (insets.bottom || 70) }}
      empty={search || status || archived ? <NoResults hint={t('noResultsHint')} /> : <NoSubmissions />}
      id="submission-list"
      keyOf={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      list={list}
      refreshControl={<PullToRefresh onRefresh={refresh} />}
    >
      {(submission) => (
        <SubmissionListItem
          getSubmissionRoute={getSubmissionRoute}
          profile={profile}
          selected={submission.id === selectedSubmissionId}
          submission={submission}
          viewerSession={viewerSession}
        />
      )}
    </PagedList>
  );
}

export function NoSubmissions() {
  return (
    <View style={styles.empty}>
      <EmptyTab text={t('noSubmissionsYet')}>
        <ButtonLink buttonStyle="primary" routeName="get-published">
          {t('exploreAllOpportunities')}
        </ButtonLink>
      </EmptyTab>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignSelf: 'center', width: '100%', maxWidth: 500 },
  space: { height: 10 },
  empty: { padding: 15 },
});
