import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { jobContractStatuses } from '@/core/vocabulary/enums';
import { parseJobContractModerationStatus } from '@/domain/jobs/jobContractRules';
import { parseJobPostStatus } from '@/features/jobs/posted/jobPostStatusFilter';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { JobBoardAdminReviewSectionSelector } from './JobBoardAdminReviewSectionSelector';
import { JobContractAdminReviewSection } from './JobContractAdminReviewSection';
import { JobPostAdminReviewSection } from './JobPostAdminReviewSection';
import { postModerationOptions } from './jobReviewFilters';

interface JobBoardReviewTabProps {
  readonly refreshKey: string;
  readonly paddingLeft: number;
}

/** What our team looks at on the job board; the route holds the filters. */
export function JobBoardReviewTab({ refreshKey, paddingLeft }: JobBoardReviewTabProps) {
  const params = useRouteParams();
  const { replaceParams } = useRouter();
  const session = useSession();
  const reviewType = readText(params.reviewType) ?? 'post';
  const shared = { refreshKey, paddingLeft };

  return (
    <View style={styles.tab}>
      <JobBoardAdminReviewSectionSelector
        onChangeReviewType={(type) => replaceParams({ reviewType: type })}
        reviewType={reviewType}
        style={[styles.selector, { paddingHorizontal: paddingLeft }]}
      />
      {reviewType === 'post' ? (
        <JobPostAdminReviewSection
          {...shared}
          forProfileSlug={readText(params.slug)}
          moderationStatus={
            postModerationOptions.find(({ value }) => value === params.moderationStatus)?.value ?? null
          }
          onChangeModerationStatus={(moderationStatus) => replaceParams({ moderationStatus })}
          onChangeStatus={(jobPostStatus) => replaceParams({ jobPostStatus })}
          onClearFilters={() => replaceParams({ slug: null, jobPostStatus: null, moderationStatus: null })}
          status={parseJobPostStatus(params.jobPostStatus)}
          viewerSession={session}
        />
      ) : (
        <JobContractAdminReviewSection
          {...shared}
          contractModerationStatus={parseJobContractModerationStatus(
            params.contractModerationStatus || 'under_review',
          )}
          contractStatus={jobContractStatuses.find((status) => status === params.contractStatus) ?? null}
          onChangeContractModerationStatus={(contractModerationStatus) =>
            replaceParams({ contractModerationStatus })
          }
          onChangeContractStatus={(contractStatus) => replaceParams({ contractStatus })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: 20, paddingTop: 20 },
  selector: { alignItems: 'flex-start' },
});
