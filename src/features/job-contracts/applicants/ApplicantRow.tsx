import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContractNoun } from '@/domain/jobs/contractNoun';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import type { JobContract } from '@/domain/jobs/jobContract';
import { isJobContractUnseenByClient } from '@/domain/jobs/jobContractUnseen';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { JobProfileCardWork } from '@/features/jobs/card/JobProfileCardWork';
import { BlueDot } from '@/ui/controls/BlueDot';
import { IconButton } from '@/ui/controls/IconButton';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { Link } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

import { useContractSorting } from '../state/useContractSorting';
import { JobArchiveButton } from '../status/JobArchiveButton';
import { JobShortlistButton } from '../status/JobShortlistButton';
import { ApplicantCard } from './ApplicantCard';
import { type ClientContractListStatus, isInList, type ListedFilters } from './applicantFilters';
import { FilteredApplicantMenu } from './FilteredApplicantMenu';

interface ApplicantRowProps {
  readonly contract: JobContract;
  readonly post: JobPost;
  readonly listed: ListedFilters;
  readonly status: ClientContractListStatus | null;
  readonly refreshKey: string;
  /** Open beside the list. */
  readonly isSelected: boolean;
  /** The list stands beside what it opens: the next application takes the place of the last. */
  readonly isBesideContract: boolean;
  readonly onRefresh: () => void;
}

/** One application among others; the client sorts it here. What was sorted out stays, faded, until the list loads anew. */
export const ApplicantRow = memo(function ApplicantRow(props: ApplicantRowProps) {
  const { contract, post, listed, status, refreshKey } = props;
  const { colors } = useTheme();
  const noun = getContractNoun({ isScouting: isScoutingJobType(post.jobType) });
  const { clientStatus, onArchive, onShortlist, onUndecided, onUnfilter } = useContractSorting(
    contract,
    noun,
  );
  const isOut = !isInList({ clientStatus, moderationStatus: contract.moderationStatus }, listed);
  const isUnseen = !isOut && isJobContractUnseenByClient(contract);
  const [isArchived, isShortlisted] = [clientStatus === 'archived', clientStatus === 'shortlisted'];
  const selectedBg = props.isSelected ? colors.panel1 : undefined;
  const backgroundColor = isOut ? colors.panel2 : isUnseen ? colors.unseenContentBg : selectedBg;
  const route = getJobContractRoute({
    jobPostSlug: post.slug,
    contractId: contract.id,
    clientStatus: listed.tab,
    moderationStatus: listed.moderationStatus,
    status,
    refreshKey,
  });

  return (
    <View style={[styles.row, { backgroundColor, borderColor: colors.divider }]}>
      <View style={isOut && styles.faded}>
        <Link {...route} replace={props.isBesideContract} style={styles.card}>
          <ApplicantCard contract={contract} post={post} unseen={isUnseen} />
          {isUnseen ? (
            <View style={styles.dot}>
              <BlueDot />
            </View>
          ) : null}
        </Link>
        <JobProfileCardWork
          bookendBorderRadius={10}
          paddingLeft={62}
          profile={contract.applicantProfile}
          showDigitals
          size="large"
        />
      </View>
      <View style={styles.buttons}>
        {clientStatus === 'filtered' ? (
          <>
            <IconButton
              bg={colors.panel2}
              box={40}
              icon={CheckThinIcon}
              label={t('unmarkFiltered')}
              onPress={onUnfilter}
              size={18}
            />
            <FilteredApplicantMenu contract={contract} onRefresh={props.onRefresh} post={post} />
          </>
        ) : (
          <>
            <JobArchiveButton
              active={isArchived}
              name={contract.applicantProfile.fullName}
              onPress={isArchived ? onUndecided : onArchive}
              size={40}
            />
            <JobShortlistButton
              active={isShortlisted}
              name={contract.applicantProfile.fullName}
              onPress={isShortlisted ? onUndecided : onShortlist}
              size={40}
            />
          </>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { width: '100%', maxWidth: 500, alignSelf: 'center', paddingBottom: 15, borderBottomWidth: 1 },
  faded: { opacity: 0.5 },
  card: { padding: 10, paddingTop: 15 },
  dot: { position: 'absolute', right: 24, bottom: 12 },
  buttons: { position: 'absolute', top: 15, right: 10, flexDirection: 'row', gap: 10 },
});
