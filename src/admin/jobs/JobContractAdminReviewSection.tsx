import { StyleSheet, View } from 'react-native';

import { readPageContext } from '@/core/api/readPageContext';
import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { JobContractModerationStatus, JobContractStatus } from '@/core/vocabulary/enums';
import { getJobContractsByModerationStatus, type JobContractAndPost } from '@/domain/jobs/jobContractApi';
import { FilterPill } from '@/ui/controls/FilterPill';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';

import { contractModerationOptions, contractStatusOptions } from './jobReviewFilters';
import { ReviewedContractRow } from './ReviewedContractRow';
import { ReviewResults } from './ReviewResults';

const ROW_HEIGHT = 237;

interface JobContractAdminReviewSectionProps {
  readonly paddingLeft: number;
  readonly refreshKey: string;
  readonly contractModerationStatus: JobContractModerationStatus;
  readonly contractStatus: JobContractStatus | null;
  readonly onChangeContractModerationStatus: (status: JobContractModerationStatus) => void;
  readonly onChangeContractStatus: (status: JobContractStatus | null) => void;
}

/** Applications for our team to look at, before or after their clients do. */
export function JobContractAdminReviewSection(props: JobContractAdminReviewSectionProps) {
  const { paddingLeft, refreshKey, contractModerationStatus: moderationStatus, contractStatus } = props;
  const apiClient = useApiClient();
  const list = usePaginatedFetcher<JobContractAndPost>({
    fetchKey: JSON.stringify({ moderationStatus, refreshKey, contractStatus }),
    fetchLimit: 20,
    refreshOnRefocus: true,
    async fetchData({ offset, limit }) {
      const query = { moderationStatus, contractStatus, offset, limit };
      const { records, context } = await getJobContractsByModerationStatus(apiClient, query);
      return { data: records, ...readPageContext(context) };
    },
  });

  return (
    <View style={[styles.section, { paddingHorizontal: paddingLeft }]}>
      <View style={styles.pills}>
        <FilterPill
          label={contractStatus ? undefined : t('contractStatus')}
          onChange={props.onChangeContractStatus}
          options={contractStatusOptions}
          value={contractStatus}
        />
        <FilterPill
          onChange={props.onChangeContractModerationStatus}
          options={contractModerationOptions}
          value={moderationStatus}
        />
      </View>
      <ReviewResults list={list}>
        {(pairs) => (
          <VirtualListBlocks
            id="job-contracts-list-admin"
            itemHeightApprox={ROW_HEIGHT}
            items={pairs}
            onEndReached={list.fetchMore}
            rows={1}
          >
            {({ items }) =>
              items.map(({ contract, post }) => (
                <ReviewedContractRow
                  contract={contract}
                  key={contract.id}
                  moderationStatus={moderationStatus}
                  onDecided={() => void list.refresh()}
                  post={post}
                  refreshKey={refreshKey}
                />
              ))
            }
          </VirtualListBlocks>
        )}
      </ReviewResults>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 20, paddingBottom: 100 },
  pills: { flexDirection: 'row', gap: 10 },
});
